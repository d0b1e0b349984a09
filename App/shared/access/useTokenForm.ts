import {useRef, useState} from 'react';

import {useLatest} from '@/core/hooks/useLatest';
import type {BottomSheetRef} from '../sheets/SharedBottomSheetComponent';
import {getValidToken} from './getValidToken';

interface TokenForm {
  dsUrl: string;
  params: Record<string, unknown>;
  onReload: () => void;
}

/** The page of another system signs the student in with the token in the posted form. */
export function useTokenForm() {
  const sheetRef = useRef<BottomSheetRef>(null);
  // Keeps its token when the app renews it: a form posted again would restart the page while it is used.
  const [form, setForm] = useState<TokenForm>();
  const take = useLatest();

  const open = async (dsUrl: string, fieldsWith: (token: string) => TokenForm['params']) => {
    const isLatest = take();
    setForm(undefined);
    sheetRef.current?.open();
    const token = await getValidToken();
    // With a new token, because the student may reload the page hours later.
    const onReload = () => void open(dsUrl, fieldsWith);
    if (isLatest()) setForm({dsUrl, params: fieldsWith(token), onReload});
  };
  return {sheetRef, form, open};
}
