import {keyValue} from '../../../core/platform/storage/keyValue';

/**
 * Remembers a proposal whose end isn't known. Until the agreement shows in the debt data, the old debt is still on
 * offer: whoever has left the screen, or whose phone has ended the app, would agree twice.
 */
export function propostaNoAparelho(cdUsuario: string) {
  const chave = `propostaEmAberto ${cdUsuario}`;
  const gravar = (valor: string) => keyValue.set(chave, valor).catch(() => undefined);
  return {
    isEmAberto: async (): Promise<boolean> => Boolean(await keyValue.get(chave).catch(() => null)),
    anotar: () => gravar('S'),
    esquecer: () => gravar(''),
  };
}
