import {Appeared} from '../../core/touch/Appeared';
import {SemConteudoComponentRefresh} from '../lists/SemConteudoComponentRefresh';
import type {Carga} from './Carga';

export interface TextosDaFalha {
  /** Where the answer itself doesn't say why the load failed. */
  textoFalha?: string;
  textoBotao?: string;
}

interface Props extends TextosDaFalha {
  carga: Carga<unknown>;
}

/** Why a load failed, with a button that tries again; nothing while it hasn't. */
export function FalhaDaCarga({
  carga: {flFalhou, dsFalha, fetch},
  textoFalha = 'Ocorreu um problema ao carregar os dados',
  textoBotao,
}: Props) {
  if (!flFalhou) return null;
  return (
    <>
      <SemConteudoComponentRefresh
        texto={dsFalha ?? textoFalha}
        textButton={textoBotao}
        onRefresh={() => void fetch()}
      />
      {/* What was loaded comes where the button stood. */}
      <Appeared />
    </>
  );
}
