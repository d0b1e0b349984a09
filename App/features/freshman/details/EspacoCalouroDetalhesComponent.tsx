/*
 * Shows two cards for a new student: one with the course and its polo, the other with the e-mail
 * and password for Office 365. Course and account come from the global context and the polo from a
 * request of its own, so the rest can be drawn before that answer arrives.
 */
import {View} from 'react-native';
import {Text} from 'react-native-paper';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {montarEmailOffice, montarSenhaOffice} from '@/core/profile/officeAccount';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';
import {EspacoCalouroSecao} from '../space/EspacoCalouroSecao';
import {PADDING_HORIZONTAL} from '../space/medidas';
import {formatarTelefone, montarEnderecoPolo} from './polo';

/**
 * Only the first course of the list is shown; with an empty list, its line is left out. The notice
 * under the password covers the case that it has been changed since.
 */
export function EspacoCalouroDetalhesComponent() {
  const {userDetail, cursoList} = useGlobalContextService();
  // Until there is data, the empty object makes address and telephone come out as empty texts, and
  // `Linha` then leaves both lines out.
  const {data: polo = {}} = useLoad(mainApi().buscarPoloAluno);
  return (
    <EspacoCalouroSecao titulo="Detalhes do curso">
      <View style={styles.cartoes}>
        <View style={styles.cartao}>
          <Linha rotulo="Seu Curso: " texto={cursoList[0]?.nmCurso} />
          <SharedEspacoVerticalComponent />
          <Linha rotulo="Polo: " texto={montarEnderecoPolo(polo)} />
          <Linha rotulo="Telefone: " texto={formatarTelefone(polo.telefone)} />
        </View>
        <View style={styles.cartao}>
          <Text style={[styles.texto, styles.rotulo]}>E-mail para o Office 365:</Text>
          <Text style={styles.texto}>{montarEmailOffice(userDetail)}</Text>
          <SharedEspacoVerticalComponent />
          <Linha rotulo="Senha: " texto={montarSenhaOffice(userDetail)} />
          <View style={styles.aviso}>
            <SharedIconComponent name="info-outline" size={20} color={EspacoCalouroCores.branco} />
            <Text style={[styles.texto, styles.textoDoAviso]}>
              Caso já tenha alterado esta senha, utiliza a nova senha cadastrada.
            </Text>
          </View>
        </View>
      </View>
    </EspacoCalouroSecao>
  );
}

/**
 * An empty text hides the label too. `Boolean` turns it into `false`, which React doesn't draw,
 * where `&&` alone would return a string outside a `Text`.
 */
const Linha = ({rotulo, texto}: {rotulo: string; texto?: string}) =>
  Boolean(texto) && (
    <Text style={styles.texto}>
      <Text style={[styles.texto, styles.rotulo]}>{rotulo}</Text>
      {texto}
    </Text>
  );

/**
 * `flex: 1` makes the notice wrap beside its icon.
 */
const styles = ScaledSheet.create({
  cartoes: {gap: 16, paddingTop: 24, paddingHorizontal: PADDING_HORIZONTAL},
  cartao: {padding: 24, borderRadius: 16, backgroundColor: EspacoCalouroCores.azulCards},
  texto: {
    color: EspacoCalouroCores.branco,
    fontFamily: Fonts.type.roboto,
    fontSize: '16@ms',
    lineHeight: '24@ms',
  },
  rotulo: {fontFamily: Fonts.type.robotoBold},
  aviso: {flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginTop: 10},
  textoDoAviso: {flex: 1},
});
