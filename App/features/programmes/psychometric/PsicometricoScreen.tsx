import {registros} from '../../../core/http/registros';
import {SharedToggleComponent} from '../../../shared/buttons/SharedToggleComponent';
import {FalhaDaCarga} from '../../../shared/screens/FalhaDaCarga';
import {Tela} from '../../../shared/screens/Tela';
import {Competencias} from './Competencias';
import {CompetenciasCarregando} from './CompetenciasCarregando';
import {CompetenciasEmBreve} from './CompetenciasEmBreve';
import {HeaderPsicometrico} from './HeaderPsicometrico';
import {usePsicometricoScreenState} from './usePsicometricoScreenState';

export default function PsicometricoScreen() {
  const {aba, stepAtual, carga, setStepAtual, onChangeAba} = usePsicometricoScreenState();
  return (
    <Tela style={{padding: 10, gap: 20}}>
      <SharedToggleComponent
        dsLabelPrimario="Aprendizagem"
        dsLabelSecundario="Profissionais"
        onChange={onChangeAba}
      />
      {conteudo()}
    </Tela>
  );

  function conteudo() {
    const {data, flFetching, flFalhou} = carga;
    if (flFetching) return <CompetenciasCarregando />;
    return (
      <>
        <HeaderPsicometrico aba={aba} />
        {flFalhou ? (
          <FalhaDaCarga carga={carga} />
        ) : data && registros(data.mediasLatencias).length ? (
          <Competencias aba={aba} avaliacao={data} stepAtual={stepAtual} onChangeStep={setStepAtual} />
        ) : (
          <CompetenciasEmBreve aba={aba} />
        )}
      </>
    );
  }
}
