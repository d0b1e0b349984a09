import type {SelectorMural} from '../../subjects/notices/SelectorMural';

export const useMuralAvisosHomeComponentState: SelectorMural<string> = () => ({
  state: {data: [], fetching: true},
  customRenderItem: () => null,
});
