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
  const {onChangeAba, ...aberta} = usePsicometricoScreenState();
  return (
    <Tela style={{padding: 10, gap: 20}}>
      <SharedToggleComponent
        dsLabelPrimario="Aprendizagem"
        dsLabelSecundario="Profissionais"
        onChange={onChangeAba}
      />
      {aberta.carga.flFetching ? (
        <CompetenciasCarregando />
      ) : (
        <>
          <HeaderPsicometrico aba={aberta.aba} />
          <Resultado {...aberta} />
        </>
      )}
    </Tela>
  );
}

type ResultadoProps = Omit<ReturnType<typeof usePsicometricoScreenState>, 'onChangeAba'>;

function Resultado({aba, carga, stepAtual, setStepAtual}: ResultadoProps) {
  const {data, flFalhou} = carga;
  if (flFalhou) return <FalhaDaCarga carga={carga} />;
  if (!data || !registros(data.mediasLatencias).length) return <CompetenciasEmBreve aba={aba} />;
  return <Competencias aba={aba} avaliacao={data} stepAtual={stepAtual} onChangeStep={setStepAtual} />;
}
