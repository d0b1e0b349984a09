import {storeReview} from '../../../core/platform/phone/storeReview';
import {useServicos} from '../../../shared/access/useServicos';

/** Asks for stars in the store, where the university wants it and the phone can. */
export function useRateReviewService() {
  const {isAtivo} = useServicos();
  return {
    avaliar: async (): Promise<void> => {
      if (isAtivo('RATE_REVIEW') && (await storeReview.isAvailable())) storeReview.request();
    },
  };
}
