import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Icon} from 'react-native-paper';

import type {Codigo} from '@/api/types';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {BotaoAulasComponent} from './BotaoAulasComponent';
import type {ArquivoDaLinha, LinhaAula} from './LinhaAula';

export interface AcoesDaLinha {
  /** The `linkSecundario` of each file that is being downloaded. */
  arquivosOcupados: ReadonlySet<string>;
  aulasOcupadas: ReadonlySet<Codigo>;
  onArquivoPress: (linha: LinhaAula, arquivo: ArquivoDaLinha) => void;
  onAssistirPress: (linha: LinhaAula) => void;
}

interface Props extends AcoesDaLinha {
  linha: LinhaAula;
  flSemArquivos: boolean;
  flReproduzindo: boolean;
}

export function ItemListagemAulaComponent({linha, flSemArquivos, flReproduzindo, ...acoes}: Props) {
  const {colors} = useTemaService();
  const {fontScale} = useWindowDimensions();
  const {titulo, legenda, flVisualizada} = linha;
  const flDivisor = linha.dados.cdTipo === 'SOB_DEMANDA';
  return (
    <SharedContainerListagemComponent flTouchable={false} containerStyle={styles.linha}>
      <View style={[styles.aula, {flexBasis: LARGURA_DO_TITULO * fontScale}]}>
        <Icon
          source={flVisualizada ? 'check-all' : 'check-bold'}
          color={readableColor(flVisualizada ? Colors.cello : Colors.doveGray2, colors)}
          size={moderateScale(20)}
        />
        <View style={styles.textos}>
          <SharedTextoSpanComponent style={{color: colors.onSurface}}>{titulo}</SharedTextoSpanComponent>
          {legenda !== '' && <SharedTextoCaptionComponent>{legenda}</SharedTextoCaptionComponent>}
        </View>
      </View>
      <View style={[styles.botoes, flDivisor && styles.divisor]}>
        {!flSemArquivos && <BotoesDosArquivos linha={linha} {...acoes} />}
        {flReproduzindo ? (
          <SharedTextoSpanComponent cor={Colors.bloodOrange}>reproduzindo</SharedTextoSpanComponent>
        ) : (
          <BotaoAulasComponent
            icone={flVisualizada ? 'replay' : 'play'}
            label={flVisualizada ? 'Rever' : 'Assistir'}
            nmAula={titulo}
            flDark
            flIgnorarValidacaoTablet
            flOcupado={acoes.aulasOcupadas.has(linha.cdAula)}
            onPress={() => acoes.onAssistirPress(linha)}
          />
        )}
      </View>
    </SharedContainerListagemComponent>
  );
}

const BotoesDosArquivos = ({linha, arquivosOcupados, onArquivoPress}: AcoesDaLinha & Pick<Props, 'linha'>) =>
  linha.arquivos.map((arquivo, posicao) => (
    <BotaoAulasComponent
      key={posicao}
      icone={arquivo.icone}
      label={arquivo.dsLabel}
      nmAula={linha.titulo}
      flIconeIndicador={arquivo.linkPrincipal !== ''}
      flOcupado={arquivosOcupados.has(arquivo.linkSecundario)}
      onPress={() => onArquivoPress(linha, arquivo)}
    />
  ));

// With less room than this for the title, the buttons wrap to a line below it.
const LARGURA_DO_TITULO = 180;

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 10},
  aula: {flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8},
  textos: {flex: 1},
  botoes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    rowGap: 10,
    marginLeft: 'auto',
  },
  divisor: {borderLeftWidth: 1, borderLeftColor: Colors.frost},
});
