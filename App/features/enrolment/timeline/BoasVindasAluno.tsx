/*
 * Congratulates an applicant who has become a student, shows the student number and offers the way
 * into the student area. `CorpoDoAcompanhamento` draws it in place of both the menu and the steps.
 * It keeps no state and leaves the navigation to its caller.
 */
import {StyleSheet, View} from 'react-native';

import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import type {Codigo} from '@/api/types';
import {ParabensCaptacao} from '@/Assets/Graphics/Images/recrutamento/ParabensCaptacao';
import {primeiroNome} from '@/core/texts/names';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {readableWidth} from '@/shared/screens/readableWidth';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {nomeDoCandidato} from '../nomeDoCandidato';

interface Props {
  inscricao: InscricaoCaptacao;
  /**
   * If it is null or undefined, the line after "Seu R.A:" stays blank, but the button still works.
   */
  nrAluno: Codigo | null | undefined;
  /**
   * Receives `nrAluno` unchanged, so the handler has to cope with a missing number.
   */
  onAcessarAreaAluno: (nrAluno: Codigo | null | undefined) => void;
}

export function BoasVindasAluno({inscricao, nrAluno, onAcessarAreaAluno}: Props) {
  // The panel follows the theme's surface colour, while the button keeps its fixed one.
  const {colors} = useTemaService();
  return (
    <View style={[readableWidth, styles.painel, {backgroundColor: colors.surface}]}>
      <ParabensCaptacao height={200} />
      <SharedTextoH5Component textAlign="center" accessibilityRole="header">
        Parabéns, {primeiroNome(nomeDoCandidato(inscricao))}!
      </SharedTextoH5Component>
      <SharedTextoBody1Component textAlign="center">
        Agora você é aluno(a) da EAD Drovenalia! Seus dados de acesso ao Norvel foram enviados para seu
        e-mail.
      </SharedTextoBody1Component>
      <SharedTextoBody1Component textAlign="center">Seu R.A: {nrAluno}</SharedTextoBody1Component>
      <SharedButtonComponent buttonColor={Colors.cello} onPress={() => onAcessarAreaAluno(nrAluno)}>
        Acessar Área do Aluno
      </SharedButtonComponent>
    </View>
  );
}

/**
 * The background isn't here because it depends on the theme and is added on each drawing.
 * `flexGrow` lets the panel fill the height left over below its top margin.
 */
const styles = StyleSheet.create({
  painel: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 16,
    padding: 24,
    marginTop: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
});
