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
  /** On a ground of its own. */
  corDoTexto?: string;
}

/** Why a load failed, with a button that tries again; nothing while it hasn't. */
export function FalhaDaCarga({
  carga: {flFalhou, dsFalha, fetch},
  textoFalha = 'Ocorreu um problema ao carregar os dados',
  textoBotao,
  corDoTexto,
}: Props) {
  if (!flFalhou) return null;
  return (
    <>
      <SemConteudoComponentRefresh
        texto={dsFalha ?? textoFalha}
        textButton={textoBotao}
        corDoTexto={corDoTexto}
        onRefresh={() => void fetch()}
      />
      {/* What was loaded comes where the button stood. */}
      <Appeared />
    </>
  );
}
