import {useEffect} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {useLoad} from '../../../core/hooks/useLoad';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {reset} from '../../../core/navigation/navigate';
import {links} from '../../../core/platform/phone/links';
import {isTexto} from '../../../core/texts/values';
import {SharedContainerPlaceHolderComponent} from '../../../shared/lists/SharedContainerPlaceHolderComponent';
import {FalhaDaCarga} from '../../../shared/screens/FalhaDaCarga';
import {Tela} from '../../../shared/screens/Tela';

const {useAcessoTela} = eventosDaTela('GuiaAcademicoScreen');

/**
 * Asks the server for the academic guide of the student's institution, opens it outside the app and returns to the
 * home screen.
 */
export default function GuiaAcademicoScreen() {
  useAcessoTela();
  const {buscaInstituicaoAlunoELinkGuia} = useMainApi();
  const abrir = useWhenOnTop((linkGuia: string) => {
    void links.open(linkGuia).then(flAberto => {
      if (!flAberto) console.log('Erro ao abrir o link:', linkGuia);
    });
    reset('HomeScreen');
  });
  const guia = useLoad(async () => {
    const answer = await buscaInstituicaoAlunoELinkGuia();
    const linkGuia = answer.ok && answer.data?.linkGuia;
    return isTexto(linkGuia) ? {ok: true, data: linkGuia} : {ok: false};
  });
  useEffect(() => {
    if (guia.data) abrir(guia.data);
  }, [guia.data, abrir]);

  return (
    <Tela>
      {guia.flFetching && <SharedContainerPlaceHolderComponent height={200} borderRadius={10} />}
      <FalhaDaCarga carga={guia} textoFalha="Não foi possível carregar o conteúdo" />
    </Tela>
  );
}
