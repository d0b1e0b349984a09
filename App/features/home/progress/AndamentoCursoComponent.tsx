/*
 * Loads the student's progress through the course and shows it as three cards: subjects,
 * complementary activities and extension activities. One load feeds them all, so they wait
 * together, and a failure replaces all three with a message and a button to try again. The raw
 * answer goes through `figurasDoAndamento`, which turns it into the percentages and totals on the
 * cards.
 */
import {View} from 'react-native';

import type {AndamentoCurso} from '@/api/main/lyceum/conclusaoTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {navigate} from '@/core/navigation/navigate';
import {roundToTwoDecimals} from '@/core/texts/percentage';
import {figurasDoAndamento} from '@/features/documents/public/figurasDoAndamento';
import {useAndamentoCursoService} from '@/features/documents/public/useAndamentoCursoService';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {useTemaService} from '@/theme/useTemaService';
import {AndamentoCursoCard} from './AndamentoCursoCard';

export function AndamentoCursoComponent() {
  const {getAndamentoDoCurso} = useAndamentoCursoService();
  const {data, flFetching, hasFailed, fetch, refresh} = useLoad(getAndamentoDoCurso);
  // Both callbacks are `refresh`; only the button of `Falha` uses `fetch`.
  useReloadAfterSave({fetch: refresh, refresh});
  if (hasFailed) return <Falha onRecarregar={fetch} />;
  // `data` may still be undefined here, and `Cards` accepts that. As the cards look only at the
  // flag, they are covered whenever `flFetching` is true, even if older figures exist.
  return <Cards andamento={data} flCarregando={flFetching} />;
}

/**
 * Takes its background from the current theme, unlike the cards, whose colours are fixed.
 */
function Falha({onRecarregar}: {onRecarregar: () => void}) {
  const {colors} = useTemaService();
  return (
    <View style={[styles.falha, {backgroundColor: colors.surface}]}>
      <SemConteudoComponentRefresh
        texto="Não foi possível carregar o andamento do curso."
        onRefresh={onRecarregar}
      />
    </View>
  );
}

/**
 * `andamento` is missing until the first answer arrives. The figures are still computed then,
 * because each card lays out its content invisibly to give the loading block its size.
 */
function Cards({andamento, flCarregando}: {andamento?: AndamentoCurso; flCarregando: boolean}) {
  // The subjects are shown as counts, as in "12 de 40", and the two kinds of activities as hours
  // rounded to two decimals. Only the extension card also shows the hours still to do, `aCumprir`.
  const {disciplinas, atividades, extensao} = figurasDoAndamento(andamento);
  return (
    <View style={styles.cards}>
      <AndamentoCursoCard
        titulo="Disciplinas"
        percent={disciplinas.percent}
        cor={Colors.amber}
        flCarregando={flCarregando}>
        <SharedTextoCaptionComponent style={[styles.linha, styles.depoisDaBarra]}>
          Você já concluiu{' '}
          <SharedTextoCaptionComponent style={[styles.linha, styles.negrito]}>
            {`${disciplinas.cursadas} de ${disciplinas.total}`}
          </SharedTextoCaptionComponent>{' '}
          disciplinas obrigatórias
        </SharedTextoCaptionComponent>
      </AndamentoCursoCard>

      <AndamentoCursoCard
        titulo="Atividades Complementares"
        percent={atividades.percent}
        cor={Colors.green}
        flCarregando={flCarregando}>
        <CargaHoraria {...atividades} />
        <TouchableDebounce
          accessibilityLabel="ver horas protocoladas"
          style={styles.link}
          onPress={() => navigate('HorasProtocoladasScreen')}>
          <SharedTextoCaptionComponent style={[styles.linha, styles.sublinhado]}>
            ver horas protocoladas
          </SharedTextoCaptionComponent>
        </TouchableDebounce>
      </AndamentoCursoCard>

      <AndamentoCursoCard
        titulo="Atividades de Extensão"
        percent={extensao.percent}
        cor={Colors.cerulean}
        flCarregando={flCarregando}>
        <CargaHoraria {...extensao} />
        <SharedTextoCaptionComponent style={[styles.linha, styles.proxima]}>
          {`A cumprir: ${roundToTwoDecimals(extensao.aCumprir)}h`}
        </SharedTextoCaptionComponent>
      </AndamentoCursoCard>
    </View>
  );
}

/**
 * Shared by both cards that count hours. Callers spread a whole group of figures into it, and only
 * `total` and `cursadas` are used.
 */
const CargaHoraria = ({total, cursadas}: {total: number; cursadas: number}) => (
  <>
    <SharedTextoCaptionComponent style={[styles.linha, styles.depoisDaBarra]}>
      {`Carga Horária a ser cumprida (total): ${roundToTwoDecimals(total)}h`}
    </SharedTextoCaptionComponent>
    <SharedTextoCaptionComponent style={[styles.linha, styles.proxima]}>
      {`Carga Horária cumprida: ${roundToTwoDecimals(cursadas)}h`}
    </SharedTextoCaptionComponent>
  </>
);

/**
 * Sizes such as '12@ms' are a notation of `ScaledSheet`; the plain `StyleSheet` doesn't know them.
 * The -10 in `link` cancels the padding of 10 in `AndamentoCursoCard`, so these two numbers have
 * to change together.
 */
const styles = ScaledSheet.create({
  falha: {padding: 10, marginBottom: 10, borderRadius: 5},
  cards: {gap: 10, paddingBottom: 10},
  linha: {color: Colors.white, fontSize: '12@ms'},
  negrito: {fontWeight: 'bold'},
  depoisDaBarra: {marginTop: 10},
  proxima: {marginTop: 5},
  // The area that can be tapped reaches to the edge of the card.
  link: {alignItems: 'center', marginBottom: -10},
  sublinhado: {textDecorationLine: 'underline'},
});
