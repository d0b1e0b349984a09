import type {Codigo} from '../../../api/types';
import {eventosDaTela} from '../../../core/log/eventosDaTela';

const {registrar} = eventosDaTela('AcordoOnlineScreen');
const tipoConteudo = 'acordo';

export const acordoOnlineLog = {
  gerouProposta: (codInscrito?: Codigo | null) =>
    void registrar('CLICOU', {tipoConteudo, conteudo: codInscrito, itemTela: 'GEROU PROPOSTA'}),
  erroGerarProposta: (codInscrito: Codigo | null | undefined, retorno: string) =>
    void registrar('CLICOU', {
      tipoConteudo,
      conteudo: codInscrito,
      itemTela: 'FALHA GERAR PROPOSTA',
      retorno,
    }),
};
