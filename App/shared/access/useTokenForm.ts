import {useRef, useState} from 'react';

import {useLatest} from '@/core/hooks/useLatest';
import type {BottomSheetRef} from '../sheets/SharedBottomSheetComponent';
import {getValidToken} from './getValidToken';

interface TokenForm {
  dsUrl: string;
  params: Record<string, unknown>;
  onReload: () => void;
}

/**
 * Opens a sheet with a page of another system. The student needn't sign in there, because the app posts a form with
 * the session token to the page. The sheet opens at once. The form is posted as soon as `getValidToken` has returned
 * a token that hasn't expired.
 */
export function useTokenForm() {
  const sheetRef = useRef<BottomSheetRef>(null);
  // The form as it was when the student opened the sheet. It keeps its token even if the app renews the token later.
  // Otherwise the form would be posted again, and the page would start anew while the student uses it.
  const [form, setForm] = useState<TokenForm>();
  const take = useLatest();

  const open = async (dsUrl: string, fieldsWith: (token: string) => TokenForm['params']) => {
    const isLatest = take();
    setForm(undefined);
    sheetRef.current?.open();
    const token = await getValidToken();
    // The student may reload the page hours later, when the token in the form has expired. So reloading builds the
    // form again, with a new token.
    const onReload = () => void open(dsUrl, fieldsWith);
    if (isLatest()) setForm({dsUrl, params: fieldsWith(token), onReload});
  };
  return {sheetRef, form, open};
}
