/*
 * Loads a list of subjects through a shared request, turning a successful answer without data into
 * an empty list and passing failures on unchanged.
 */
import {useSharedRequest} from '@/core/hooks/SharedRequests';
import {useLoad} from '@/core/hooks/useLoad';
import type {ApiResponse} from '@/core/http/types';

export function useListaDisciplinas<T>(request: () => Promise<ApiResponse<T[]>>) {
  const pedir = useSharedRequest(request);
  return useLoad(async () => {
    const answer = await pedir();
    return answer.ok ? {...answer, data: answer.data ?? []} : answer;
  });
}
