/*
 * Renders the registration form for one way of entry and sends it. A single `cadastro` is created
 * here and shared by the address, coupon and sending hooks and by the fields, which write to it
 * through `cadastro.change`. What the address and coupon hooks return goes two ways: to their own
 * components for display, and into `oQueFalta`, whose answer becomes the button's `missingText`.
 */
import {StyleSheet, View} from 'react-native';

import {FormButton} from '@/shared/buttons/FormButton';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {Colors} from '@/theme/Colors';
import {useCaptacaoInscricaoContextService} from '../../flow/CaptacaoInscricaoContext';
import {CaptacaoTextoConformidadeGraduacaoPosComponent} from '../../flow/CaptacaoTextoConformidadeGraduacaoPosComponent';
import {isPosGraduacao as isPos} from '../../flow/modalidades';
import {oQueFalta, useCadastro, useNovoCadastro} from './Cadastro';
import {CupomComponent} from './CupomComponent';
import {DateInputComponent} from './DateInputComponent';
import {EnderecoComponent} from './EnderecoComponent';
import {GraduacaoCompletaComponent} from './GraduacaoCompletaComponent';
import {
  type FormaDeIngresso,
  generos,
  SEGUNDA_GRADUACAO,
  valoresComboPrimeiraGraduacao,
} from './opcoesDoCadastro';
import {useCupom} from './useCupom';
import {useEndereco} from './useEndereco';
import {useInscricao} from './useInscricao';

/**
 * The screen gives this component no key, so it stays mounted when the applicant picks another
 * `forma`. Whatever depends on `forma` therefore has to be worked out from the prop on each
 * render.
 */
export function CadastroInscricaoComponent({forma}: {forma: FormaDeIngresso}) {
  const {modalidadeSelecionada, flInformandoDadosQuandoInteressado} = useCaptacaoInscricaoContextService();
  const isPosGraduacao = isPos(modalidadeSelecionada);
  const cadastro = useNovoCadastro();
  const endereco = useEndereco(cadastro);
  const cupom = useCupom(cadastro);
  const {flRealizandoInscricao, onContinuarPress} = useInscricao(cadastro, forma);
  const genero = useCadastro(cadastro, ({sgGenero}) => sgGenero);
  const primeiraGraduacao = useCadastro(cadastro, ({tipoPrimeiraGraduacao}) => tipoPrimeiraGraduacao);
  // Needs the results of both hooks above, so it has to come after them. The spread hands over
  // `cidade` as found in the loaded list, and a stored `idCidade` that the list doesn't contain
  // still counts as a missing city.
  const dsFalta = useCadastro(cadastro, atual =>
    oQueFalta(atual, {cdTipoIngresso: forma.value, isPosGraduacao, ...endereco, ...cupom}),
  );
  // Blocks the button while something is under way, apart from what is missing in the form. A CEP
  // lookup, for example, sets `flConsultando`, and sending then could go out with the address of
  // the former CEP.
  const flEsperando = [
    flRealizandoInscricao,
    flInformandoDadosQuandoInteressado,
    endereco.flConsultando,
    cupom.flInserindoCupom,
  ].some(Boolean);

  return (
    <View style={styles.formulario}>
      {forma.value === SEGUNDA_GRADUACAO && (
        <CustomSelectMenu
          placeholder="Tipo da primeira graduação"
          data={valoresComboPrimeiraGraduacao}
          value={primeiraGraduacao}
          valueExtractor={({dsNome}) => dsNome}
          labelExtractor={({dsNome}) => dsNome}
          onChangeText={(_, posicao, lista) =>
            cadastro.change({tipoPrimeiraGraduacao: lista[posicao].cdNome})
          }
        />
      )}
      {isPosGraduacao && <CaptacaoTextoConformidadeGraduacaoPosComponent textAlign="left" />}
      <DateInputComponent onChange={dtNascimento => cadastro.change({dtNascimento})} />
      <CustomSelectMenu
        placeholder="Gênero"
        data={generos}
        value={genero}
        valueExtractor={({valor}) => valor}
        labelExtractor={({descricao}) => descricao}
        onChangeText={sgGenero => cadastro.change({sgGenero})}
      />
      <EnderecoComponent cadastro={cadastro} endereco={endereco} />
      <CupomComponent cadastro={cadastro} flTravado={flRealizandoInscricao} {...cupom} />
      {isPosGraduacao && <GraduacaoCompletaComponent cadastro={cadastro} />}
      <FormButton
        buttonColor={Colors.cello}
        loading={flRealizandoInscricao}
        disabled={flEsperando}
        missingText={dsFalta}
        onPress={() => void onContinuarPress()}>
        Continuar
      </FormButton>
    </View>
  );
}

const styles = StyleSheet.create({formulario: {gap: 12}});
