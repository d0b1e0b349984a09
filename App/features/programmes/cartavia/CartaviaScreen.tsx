import {useRef} from 'react';

import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {SharedTextoLinhaUnicaPlaceHolderComponent} from '../../../shared/lists/SharedTextoLinhaUnicaPlaceHolderComponent';
import {FalhaDaCarga} from '../../../shared/screens/FalhaDaCarga';
import {Tela} from '../../../shared/screens/Tela';
import {
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from '../../../shared/sheets/SharedBottomSheetComponent';
import {SharedOpcoesBottomSheetComponent} from '../../../shared/sheets/SharedOpcoesBottomSheetComponent';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {CabecalhoCartavia} from './CabecalhoCartavia';
import {CarrosselCartavia} from './CarrosselCartavia';
import {FormParticipacaoCartaviaComponent} from './FormParticipacaoCartaviaComponent';
import {LinhasCarregando} from './LinhasCarregando';
import type {Perfil} from './perfil';
import {RegulamentoCartavia} from './RegulamentoCartavia';
import {textosPorPerfil} from './textosPorPerfil';
import {useCartaviaScreenState} from './useCartaviaScreenState';

export default function CartaviaScreen() {
  const {carga, opcoes} = useCartaviaScreenState();
  const folha = useRef<BottomSheetRef>(null);
  const {data: perfil, flFalhou} = carga;
  if (flFalhou)
    return (
      <Tela>
        <FalhaDaCarga carga={carga} textoFalha="Ocorreu um erro ao buscar seus dados." />
      </Tela>
    );

  const textos = perfil && textosPorPerfil[perfil.tipoPerfil];
  const flNaoHabilitado = perfil?.tipoPerfil === 'naoHabilitado';
  return (
    <Tela style={{gap: 10}}>
      <CabecalhoCartavia
        subtitle={textos?.subtitle}
        onPress={flNaoHabilitado ? undefined : () => folha.current?.open()}
      />
      {textos?.paragrafos.map(paragrafo => (
        <SharedTextoCaptionComponent key={paragrafo}>{paragrafo}</SharedTextoCaptionComponent>
      ))}
      {textos ? (
        <SharedTextoSpanComponent>{textos.subtitulo}</SharedTextoSpanComponent>
      ) : (
        <SharedTextoLinhaUnicaPlaceHolderComponent />
      )}
      <CarrosselCartavia />
      {perfil ? <Participacao perfil={perfil} /> : <LinhasCarregando />}
      <SharedBottomSheetComponent
        ref={folha}
        component={SharedOpcoesBottomSheetComponent}
        componentProps={{data: opcoes, flPossuiTelaSecundaria: true}}
      />
    </Tela>
  );
}

const Participacao = ({perfil: {tipoPerfil, ingresso}}: {perfil: Perfil}) =>
  tipoPerfil === 'naoHabilitado' ? (
    <SharedContainerListagemComponent>
      <RegulamentoCartavia />
    </SharedContainerListagemComponent>
  ) : (
    <FormParticipacaoCartaviaComponent ingresso={ingresso} />
  );
