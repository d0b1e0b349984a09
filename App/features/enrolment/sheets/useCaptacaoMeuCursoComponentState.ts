/*
 * Loads the data of the enrolment's course when the sheet mounts and returns it together with the
 * sheet's actions. The shared hook fetches and holds the data; this one binds it to the
 * enrolment's codes and adds the retry, the map, the chat and the discount dialog.
 */
import {useEffect, useEffectEvent} from 'react';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import type {PrecoCursoPolo} from '@/api/gateway/captacaoTypes';
import {LinkingUtil} from '@/core/device/LinkingUtil';
import {dialog} from '@/core/platform/dialog';
import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {percentage} from '@/core/texts/percentage';
import {isNotNullOrEmpty} from '@/core/texts/values';
import {
  buscaNoMapa,
  enderecoDoPolo,
  useCaptacaoInscricaoDetalheCursoCompartilhadaState,
} from '@/features/recruitment/public/curso';

export function useCaptacaoMeuCursoComponentState({cdCurso, cdPolo, nomePolo}: InscricaoCaptacao) {
  const {buscarDados, ...curso} = useCaptacaoInscricaoDetalheCursoCompartilhadaState();
  const carregar = () => void buscarDados(cdCurso ?? '', cdPolo ?? '');
  // As an effect event, `carregar` can be called from the effect without being a dependency. The
  // empty list therefore means one load per mount, and later loads come from the retry.
  const aoAbrir = useEffectEvent(carregar);
  useEffect(() => aoAbrir(), []);

  return {
    ...curso,
    carregar,
    onComoChegarClick: () => {
      // Without a loaded polo, or with an empty address, the map search uses the polo's name. This
      // needs `||`, since `??` would let an empty address through.
      const endereco = curso.polo && enderecoDoPolo(curso.polo);
      void links.open(buscaNoMapa(endereco || (nomePolo ?? '')));
    },
    onDuvidasPress: () => void LinkingUtil().abrirWhatsApp(EnvironmentConfig.whatsappCaptacao),
    onInformacoesDescontoPress: () => explicarDesconto(curso.precoCursoPolo),
  };
}

/**
 * The paragraph marked with two asterisks is added if there is a scholarship percentage; without
 * one the dialog explains just the promotional price.
 */
function explicarDesconto(preco: PrecoCursoPolo | undefined) {
  const bolsa = isNotNullOrEmpty(preco?.percentualBolsa)
    ? `\n\n      **Valor com ${percentage(preco?.percentualBolsa ?? '')} de desconto.`
    : '';
  dialog.alert(
    'Informações',
    `\n      *Valor promocional referente à campanha de Primeira Mensalidade. Confira o regulamento.${bolsa}\n\n    `,
    [
      {text: 'Ver regulamento', onPress: () => void links.open(EnvironmentConfig.urlRegulamentosEad)},
      {text: 'Cancelar', style: 'cancel'},
    ],
  );
}
