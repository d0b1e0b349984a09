/*
 * Draws four fixed-height grey-state blocks inside a loading area, to stand where rows will appear
 * once a list has its data.
 */
import {LoadingArea} from '@/shared/lists/LoadingArea';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';
import {repeat} from '@/shared/lists/repeat';
import {Colors} from '@/theme/Colors';

export const BlocosCarregando = () => (
  <LoadingArea>
    {repeat(4, item => (
      <LoadingBlock
        key={item}
        color={Colors.frost}
        style={{height: 100, borderRadius: 5, marginBottom: 10}}
      />
    ))}
  </LoadingArea>
);
