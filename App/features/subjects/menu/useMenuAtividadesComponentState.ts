/*
 * Supplies the state of the activity menu: the tiles for the current student and subject, and the
 * tile chosen last. Switches, profile, subject and voucher feed tilesDaDisciplina on each render,
 * so a change in one of them shows up in the tiles. A press either runs the tile's own action or
 * stores the tile and opens the sheet that the view hands in.
 */
import {useState} from 'react';

import {useLoad} from '@/core/hooks/useLoad';
import {links} from '@/core/platform/phone/links';
import {useUserState} from '@/core/profile/useUserState';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useServicos} from '@/shared/access/useServicos';
import {useDisciplina} from '../public/DisciplinaContext';
import {TipoVoucherCpa, useDisciplinaService} from '../public/useDisciplinaService';
import {verConteudo} from '../screen/useDisciplinaLogState';
import {enderecoDaAvaliacao} from './enderecoDaAvaliacao';
import type {ItemMenuAtividades, MenuState} from './ItemMenuAtividades';
import {tilesDaDisciplina} from './tilesDaDisciplina';

function useVoucherDaDisciplina(flAtivo: boolean) {
  const {cdUsuario} = useGlobalContextService();
  const {cdShortname} = useDisciplina();
  const {buscarCpaVouchersDisciplina} = useDisciplinaService();
  // Without the switch, the subject or the user the loader answers undefined and asks for no
  // voucher, which keeps the evaluation tile hidden.
  const flBuscar = flAtivo && cdShortname && cdUsuario;
  const {data} = useLoad(
    async () => ({
      ok: true,
      data: flBuscar
        ? await buscarCpaVouchersDisciplina(cdShortname, cdUsuario, TipoVoucherCpa.AVALIACAO_DISCIPLINA)
        : undefined,
    }),
    {key: flBuscar ? `${cdShortname} ${cdUsuario}` : null},
  );
  return data;
}

export const useMenuAtividadesComponentState: MenuState = () => {
  const {nmDisciplina} = useDisciplina();
  const {isActive, refresh} = useServicos();
  useLoad(refresh);
  const {isEAD, isHibrido, isTecnico} = useUserState().state;
  const flCpaDisciplina = isActive('EXIBIR_CPA_DISCIPLINA');
  const cpaVoucher = useVoucherDaDisciplina(flCpaDisciplina);
  const [atual, setAtual] = useState<ItemMenuAtividades>();

  const data = tilesDaDisciplina({
    isEAD,
    isHibrido,
    isTecnico,
    nmDisciplina,
    flCpaDisciplina,
    flPreparese: isActive('EXIBIR_CONTEUDO_PREPARESE'),
    cpaVoucher,
    // The voucher is checked here too, because this function exists even while there is none.
    onAvaliarDisciplina: () => void (cpaVoucher && links.open(enderecoDaAvaliacao(cpaVoucher))),
  });

  return {
    state: {
      data,
      componenteAtual: atual?.componente,
      propsComponenteAtual: atual?.propsComponente,
      maxHeight: atual?.maxHeight,
    },
    onItemPress: (item, sheet) => {
      // Comes before the branch, so that tiles with their own action are reported as well.
      verConteudo(item.nmItem);
      if (item.onPress) return item.onPress();
      // The tile is copied to give its content a way to open this sheet again. onAbrirNovamente is
      // written last, so it wins over a prop of the same name in the tile.
      setAtual({...item, propsComponente: {...item.propsComponente, onAbrirNovamente: sheet.open}});
      sheet.open();
    },
  };
};
