/*
 * Shows the programme's main screen: header, texts for the student's profile, carousel, and either
 * the form for the choice or the link to the rules. Everything depends on the loaded profile,
 * whose tipoPerfil selects the texts and decides whether the student takes part. Until it arrives,
 * placeholders stand in for the parts that need it. The header opens a sheet with further options.
 */
import {useRef} from 'react';

import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoLinhaUnicaPlaceHolderComponent} from '@/shared/lists/SharedTextoLinhaUnicaPlaceHolderComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedOpcoesBottomSheetComponent} from '@/shared/sheets/SharedOpcoesBottomSheetComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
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
  const {data: perfil, hasFailed} = carga;
  // A failed load replaces the whole screen, the header included, so the options sheet can't be
  // opened then.
  if (hasFailed)
    return (
      <ScreenFrame>
        <LoadFailure load={carga} defaultFailureText="Ocorreu um erro ao buscar seus dados." />
      </ScreenFrame>
    );

  // Undefined while the profile loads, which makes the header and the texts below fall back to
  // their placeholders.
  const textos = perfil && textosPorPerfil[perfil.tipoPerfil];
  // False while the profile is unknown. The header then gets an onPress, but stays disabled
  // because it has no subtitle yet.
  const flNaoHabilitado = perfil?.tipoPerfil === 'naoHabilitado';
  return (
    <ScreenFrame style={{gap: 10}}>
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
    </ScreenFrame>
  );
}

/**
 * Students outside the programme see only the link to the rules. The others get the form, with
 * their entry module if it is known.
 */
const Participacao = ({perfil: {tipoPerfil, ingresso}}: {perfil: Perfil}) =>
  tipoPerfil === 'naoHabilitado' ? (
    <SharedContainerListagemComponent>
      <RegulamentoCartavia />
    </SharedContainerListagemComponent>
  ) : (
    <FormParticipacaoCartaviaComponent ingresso={ingresso} />
  );
