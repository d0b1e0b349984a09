/*
 * Supplies the admission-choice step with its state and logs the checkout's progress. Mounting
 * logs begin_checkout once; onEscolher logs the chosen form, then stores it, which moves
 * etapaAtual from 1 to 2. Both events share the same course item built from the flow context.
 */
import {useEffect, useEffectEvent, useState} from 'react';

import {useFirebaseService} from '@/core/firebase/useFirebaseService';
import {useCaptacaoInscricaoContextService} from '../../flow/CaptacaoInscricaoContext';
import {categoriaDoCurso, type FormaDeIngresso, VESTIBULAR} from './opcoesDoCadastro';

export function useFormaDeIngresso() {
  const {logEvent} = useFirebaseService();
  const {cursoSelecionado, cidadeSelecionada, estadoSelecionado, meuCurso, dadosCursoPolo} =
    useCaptacaoInscricaoContextService();
  // Without a selected course the template yields "undefined", which doesn't contain EGRAD, so
  // forma is then VESTIBULAR and needs no choice.
  const isGraduacao = `${cursoSelecionado?.idCurso}`.includes('EGRAD');
  const [escolhida, setEscolhida] = useState<FormaDeIngresso>();

  const item = {
    item_id: cursoSelecionado?.idCurso,
    item_name: cursoSelecionado?.nmCurso,
    item_variant: 'EAD',
    item_category: categoriaDoCurso(meuCurso?.cdCurso),
    item_category3: cidadeSelecionada?.nmPolo,
  };
  const comecarFinalizacaoCompra = useEffectEvent(
    () =>
      void logEvent('begin_checkout', {
        currency: 'BRL',
        value: dadosCursoPolo?.vlDemais,
        quantity: dadosCursoPolo?.nrParcela,
        items: [
          {
            ...item,
            item_category2: meuCurso?.dsModalidade,
            item_category4: cidadeSelecionada?.nmPolo,
            item_category5: estadoSelecionado?.nmEstado,
          },
        ],
      }),
  );
  // The empty list runs this at mount only; the effect event still reads the current course
  // values. Its void keeps the promise from being returned as the effect's cleanup.
  useEffect(() => comecarFinalizacaoCompra(), []);

  return {
    isGraduacao,
    forma: isGraduacao ? escolhida : VESTIBULAR,
    etapaAtual: escolhida ? 2 : 1,
    onEscolher: (forma: FormaDeIngresso) => {
      void logEvent('select_admission_type', {country: 'BRL', admission_type: forma.label, items: [item]});
      setEscolhida(forma);
    },
  };
}
