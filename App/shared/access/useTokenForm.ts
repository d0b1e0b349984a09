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
 * A sheet whose page is posted a token that still holds. It opens at once, and gets its form when the token is there.
 */
export function useTokenForm() {
  const sheetRef = useRef<BottomSheetRef>(null);
  // As it was at the press: a token renewed meanwhile must not post the form again.
  const [form, setForm] = useState<TokenForm>();
  const take = useLatest();

  const open = async (dsUrl: string, fieldsWith: (token: string) => TokenForm['params']) => {
    const isLatest = take();
    setForm(undefined);
    sheetRef.current?.open();
    const token = await getValidToken();
    // Loaded again hours later, the page would refuse the same token.
    const onReload = () => void open(dsUrl, fieldsWith);
    if (isLatest()) setForm({dsUrl, params: fieldsWith(token), onReload});
  };
  return {sheetRef, form, open};
}
