import {useState} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {Circle, G, Path, Svg, Text} from 'react-native-svg';

import {percentage} from '@/core/texts/percentage';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import type {Grafico} from './graficoDe';
import {type Ponto, tracado} from './tracado';

const ALTURA = 220;
const MARGEM = 14;
const NOTAS = [0, 25, 50, 75, 100];
// At normal text size, with room for the longest labels, "2025/51" and "100%".
const LARGURA_DO_PERIODO = 56;
const LARGURA_DA_NOTA = 40;

const resumo = ({periodos, linhas}: Grafico) =>
  linhas
    .map(({nome, valores}) => {
      const notas = valores.flatMap((valor, posicao) =>
        valor === null ? [] : [`${periodos[posicao] ?? posicao + 1}: ${percentage(valor)}`],
      );
      return `${nome}, ${notas.join(', ')}`;
    })
    .join('. ');

export function GraficoDeLinhas({grafico}: {grafico: Grafico}) {
  const {colors} = useTemaService();
  const janela = useWindowDimensions();
  const [largura, setLargura] = useState(0);
  const {periodos, linhas} = grafico;

  const escala = Math.min(janela.fontScale, 1.5);
  const colunas = Math.max(periodos.length, ...linhas.map(({valores}) => valores.length));
  const inicio = LARGURA_DA_NOTA * escala;
  const base = ALTURA - 2 * MARGEM * escala;
  const passo = (largura - inicio - MARGEM) / colunas;
  const x = (coluna: number) => inicio + passo * (coluna + 0.5);
  const y = (nota: number) => base - (Math.min(Math.max(nota, 0), 100) / 100) * (base - MARGEM);
  // Without enough room for all labels, only every second one shows, or even fewer.
  const aCada = Math.max(1, Math.ceil((LARGURA_DO_PERIODO * escala) / passo));
  const preto = readableColor(Colors.black, colors);
  const rotulo = {fill: preto, fontSize: 12 * escala, fontFamily: Fonts.type.roboto};

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`Gráfico. ${resumo(grafico)}`}
      onLayout={({nativeEvent}) => setLargura(nativeEvent.layout.width)}
      style={{height: ALTURA}}>
      {largura > 0 && (
        <Svg width={largura} height={ALTURA}>
          {NOTAS.map(nota => (
            <Text key={nota} {...rotulo} x={inicio - 6} y={y(nota) + 4} textAnchor="end">
              {`${nota}%`}
            </Text>
          ))}
          {periodos.map((periodo, coluna) =>
            coluna % aCada ? null : (
              <Text key={periodo} {...rotulo} x={x(coluna)} y={ALTURA - 6} textAnchor="middle">
                {periodo}
              </Text>
            ),
          )}
          <Path d={`M${inicio} ${MARGEM}V${base}H${largura}`} stroke={colors.outline} fill="none" />
          {linhas.map(({cor: corDaLinha, valores}, posicao) => {
            const cor = readableColor(corDaLinha, colors);
            const pontos = valores.map((valor, coluna): Ponto | null =>
              valor === null ? null : [x(coluna), y(valor)],
            );
            return (
              <G key={posicao}>
                <Path d={tracado(pontos)} stroke={cor} strokeWidth={2} fill="none" />
                {pontos.map(
                  (ponto, coluna) =>
                    ponto && (
                      <Circle
                        key={coluna}
                        cx={ponto[0]}
                        cy={ponto[1]}
                        r={4}
                        fill={cor}
                        stroke={preto}
                        strokeWidth={2}
                      />
                    ),
                )}
              </G>
            );
          })}
        </Svg>
      )}
    </View>
  );
}
