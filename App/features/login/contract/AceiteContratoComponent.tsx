/*
 * Draws the step in which the student downloads, reads and accepts the contract. It keeps no state
 * of its own: the flags come from the parent, and every press goes back to it through a callback.
 * The accept button works only while the terms are ticked and no acceptance is being sent.
 */
import {DesenhoContrato} from '@/Assets/Graphics/Images/contrato/DesenhoContrato';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {ScaledSheet} from '@/theme/ScaledSheet';

interface Props {
  /**
   * While true, the download button is dimmed and takes no press.
   */
  flBaixando: boolean;
  /**
   * The tick shown follows this flag, so the parent has to change it in onTermosPress.
   */
  flAceito: boolean;
  flEnviando: boolean;
  onVoltar: () => void;
  onBaixar: () => void;
  onTermosPress: () => void;
  onAceitar: () => void;
}

/**
 * The three flags are taken out here, so props holds just the callbacks.
 */
export function AceiteContratoComponent({flBaixando, flAceito, flEnviando, ...props}: Props) {
  useHoldScreen(flEnviando);
  // With the terms ticked and a request running this is true && !true, so false: a second press
  // can't send the acceptance again.
  const flPodeAceitar = flAceito && !flEnviando;
  return (
    <ScreenFrame style={styles.conteudo}>
      <TouchableDebounce style={styles.voltar} onPress={props.onVoltar}>
        <SharedTextoBody1Component isCaption style={styles.textoVoltar}>
          voltar
        </SharedTextoBody1Component>
      </TouchableDebounce>
      <SharedTextoBody1Component isCaption textAlign="center" style={styles.texto}>
        Você precisa ler e aceitar o contrato abaixo para continuar com seu acesso.
      </SharedTextoBody1Component>
      <DesenhoContrato width={moderateScale(100)} height={moderateScale(100)} />
      <TouchableDebounce
        disabled={flBaixando}
        style={[styles.baixar, flBaixando && styles.ocupado]}
        onPress={props.onBaixar}>
        <SharedTextoBody1Component>Baixar contrato</SharedTextoBody1Component>
      </TouchableDebounce>
      <SharedCheckboxComponent
        flUsarContainer
        dsCheckbox="Li e aceito os termos do contrato"
        status={flAceito}
        onPress={props.onTermosPress}
      />
      <TouchableDebounce
        disabled={!flPodeAceitar}
        style={[styles.aceitar, flPodeAceitar && styles.aceitarAtivo]}
        onPress={props.onAceitar}>
        <SharedTextoBody1Component style={styles.textoAceitar}>ACEITAR</SharedTextoBody1Component>
      </TouchableDebounce>
    </ScreenFrame>
  );
}

const styles = ScaledSheet.create({
  conteudo: {alignItems: 'center', gap: 20},
  voltar: {alignSelf: 'flex-start'},
  textoVoltar: {fontSize: `${Fonts.size.medium}@ms`},
  texto: {fontSize: `${Fonts.size.contentTitle}@ms`},
  baixar: {
    alignItems: 'center',
    width: '180@ms',
    minHeight: '50@ms',
    borderWidth: 2,
    borderColor: Colors.silverSand,
    borderRadius: 5,
  },
  ocupado: {opacity: 0.5},
  aceitar: {
    alignItems: 'center',
    width: '237@ms',
    height: '40@ms',
    borderRadius: 4,
    backgroundColor: Colors.silverSand,
  },
  aceitarAtivo: {backgroundColor: '#00CDE4'},
  textoAceitar: {color: Colors.white},
});
