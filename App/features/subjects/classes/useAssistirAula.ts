import type {Codigo} from '@/api/types';
import {useBusyItems} from '@/core/hooks/useBusyItems';
import {screenEvents} from '@/core/log/screenEvents';
import {dialog} from '@/core/platform/dialog';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useAulasVistas} from '../public/useAulasVistas';
import type {LinhaAula} from './LinhaAula';
import type {ListaDeAulas} from './listas';

interface Acoes {
  reler: () => Promise<void>;
  marcarVista: (cdAula: Codigo) => void;
  tocar: (linha: LinhaAula) => void | Promise<void>;
}

export function useAssistirAula(
  lista: ListaDeAulas,
  cdShortname: string | undefined,
  {reler, marcarVista, tocar}: Acoes,
) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {marcarVista: avisarUniversidade} = useAulasVistas();

  const {busyKeys: aulasOcupadas, claim, release} = useBusyItems<Codigo>();

  const assistir = async (linha: LinhaAula) => {
    if (!linha.flLiberada) {
      dialog.alert('Atenção', 'A aula ainda não está disponível para acesso. Aguarde a liberação.');
      // The university may have released the class meanwhile: the student's next press then plays it.
      void reler();
      return;
    }
    const {cdAula, dados, flVisualizada} = linha;
    if (!claim(cdAula)) return;
    marcarVista(cdAula);
    void avisarUniversidade({cdUsuario, cdTipo: dados.cdTipo, cdAula});
    void screenEvents(lista.cdTela).logEvent('CLICOU', {
      tipoConteudo: 'AULA',
      conteudo: cdAula,
      itemTela: `BOTÃO - ${flVisualizada ? 'REVER' : 'ASSISTIR'}`,
      retorno: dados.aula.descricaoArquivo ?? undefined,
      shortname: cdShortname,
    });
    try {
      await tocar(linha);
    } finally {
      release(cdAula);
    }
  };
  return {aulasOcupadas, assistir};
}
