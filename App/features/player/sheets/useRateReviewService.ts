/*
 * Asks for a review in the store if `RATE_REVIEW` is active, and only then checks the phone.
 */
import {storeReview} from '@/core/platform/phone/storeReview';
import {useServicos} from '@/shared/access/useServicos';

export function useRateReviewService() {
  const {isActive} = useServicos();
  return {
    avaliar: async (): Promise<void> => {
      if (isActive('RATE_REVIEW') && (await storeReview.isAvailable())) storeReview.request();
    },
  };
}
