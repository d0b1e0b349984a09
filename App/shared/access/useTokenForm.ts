import {useRef, useState} from 'react';

import {useLatest} from '../../core/hooks/useLatest';
import type {BottomSheetRef} from '../sheets/SharedBottomSheetComponent';
import {getValidToken} from './getValidToken';

interface TokenForm {
  dsUrl: string;
  params: Record<string, unknown>;
  onReload: () => void;
}

/**
 * Opens a sheet with a page of another system, which gets the session token through a posted form. The sheet opens at
 * once. The form follows as soon as `getValidToken` has returned a token that hasn't expired.
 */
export function useTokenForm() {
  const sheetRef = useRef<BottomSheetRef>(null);
  // The form is stored as it was when the student opened the sheet. If it changed whenever the token is renewed, the
  // page would be posted again.
  const [form, setForm] = useState<TokenForm>();
  const take = useLatest();

  const open = async (dsUrl: string, fieldsWith: (token: string) => TokenForm['params']) => {
    const isLatest = take();
    setForm(undefined);
    sheetRef.current?.open();
    const token = await getValidToken();
    // If the student reloads the page hours later, the old token has expired. So reloading gets a new one.
    const onReload = () => void open(dsUrl, fieldsWith);
    if (isLatest()) setForm({dsUrl, params: fieldsWith(token), onReload});
  };
  return {sheetRef, form, open};
}
