import {storeReview} from '@/core/platform/phone/storeReview';
import {useServicos} from '@/shared/access/useServicos';

/**
 * Asks the student to rate the app in the store, if the university has switched this on and the phone supports it.
 */
export function useRateReviewService() {
  const {isActive} = useServicos();
  return {
    avaliar: async (): Promise<void> => {
      if (isActive('RATE_REVIEW') && (await storeReview.isAvailable())) storeReview.request();
    },
  };
}
