import {recordsOf} from '@/core/basics/recordsOf';
import {SharedToggleComponent} from '@/shared/buttons/SharedToggleComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {Competencias} from './Competencias';
import {CompetenciasCarregando} from './CompetenciasCarregando';
import {CompetenciasEmBreve} from './CompetenciasEmBreve';
import {HeaderPsicometrico} from './HeaderPsicometrico';
import {usePsicometricoScreenState} from './usePsicometricoScreenState';

export default function PsicometricoScreen() {
  const {onChangeAba, ...aberta} = usePsicometricoScreenState();
  return (
    <ScreenFrame style={{padding: 10, gap: 20}}>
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
    </ScreenFrame>
  );
}

type ResultadoProps = Omit<ReturnType<typeof usePsicometricoScreenState>, 'onChangeAba'>;

function Resultado({aba, carga, stepAtual, setStepAtual}: ResultadoProps) {
  const {data, hasFailed} = carga;
  if (hasFailed) return <LoadFailure load={carga} />;
  if (!data || !recordsOf(data.mediasLatencias).length) return <CompetenciasEmBreve aba={aba} />;
  return <Competencias aba={aba} avaliacao={data} stepAtual={stepAtual} onChangeStep={setStepAtual} />;
}
