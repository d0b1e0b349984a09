/*
 * Shows the billing address, either taken from the student's data or typed in. All values and
 * lookups live in `estado.endereco`; this code only passes changes on and shows what comes back. A
 * change of the CEP goes through `mudarCep` and one of the state through `mudarEstado`, while the
 * other fields write straight with `preencher`. During a lookup the fields concerned give way to a
 * placeholder.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {HelperText} from 'react-native-paper';

import {mask} from '@/core/texts/masks';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {CampoDoCartao} from './CampoDoCartao';
import type {EstadoDoPagamento} from './useFinanceiroPagamentoCartaoScreenState';

/**
 * With this pattern 12345678 is shown as 12345-678.
 */
const maskCep = (texto: string) => mask(texto, '99999-999');
/**
 * Allows five digits at most, so a number such as "12A" can't be entered in full; the letter
 * belongs in the complement.
 */
const maskNumero = (texto: string) => mask(texto, '99999');

/**
 * A new country also clears `uf`, because the states on offer belong to the country chosen before.
 * The CEP field has no placeholder of its own, so it stays mounted and keeps the focus while its
 * lookup runs.
 */
export function EnderecoDoCartao({estado}: {estado: EstadoDoPagamento}) {
  // The inner `endereco` is the set of values, and the outer one, here `dados`, also holds the
  // lists, flags and actions.
  const {erro, endereco: dados} = estado;
  const {endereco, flDadosDoAluno, flConsultandoCep, preencher} = dados;
  // Common to the text fields. `erro` shows a message only where `campo` is given too, so the
  // street and the complement never show one. The menus don't take these props: they get
  // `disabled` directly, and their messages come through `Campo`. `as const` keeps 'off' a
  // literal, as the type of `autoComplete` needs.
  const doCampo = {erro, disabled: flDadosDoAluno, autoComplete: 'off'} as const;
  return (
    <>
      <View style={styles.linha}>
        <SharedCheckboxComponent
          flUsarContainer
          dsCheckbox="Usar dados do aluno"
          status={flDadosDoAluno}
          onPress={dados.usarDadosDoAluno}
        />
        <SharedCheckboxComponent
          flUsarContainer
          dsCheckbox="Informar novos dados"
          status={!flDadosDoAluno}
          onPress={dados.informarNovosDados}
        />
      </View>
      <View style={styles.linha}>
        <Campo flConsultando={dados.paises.flFetching || flConsultandoCep}>
          <CustomSelectMenu
            placeholder="País"
            data={dados.paises.data}
            value={endereco.pais}
            labelExtractor={({nome}) => nome}
            valueExtractor={({nome}) => nome ?? ''}
            onChangeText={pais => preencher({pais, uf: ''})}
            disabled={flDadosDoAluno}
          />
        </Campo>
        <Campo
          mensagem={
            dados.flCepSemBrasil ? 'Você precisa selecionar o país BRASIL para consultar seu CEP' : undefined
          }>
          <CampoDoCartao
            {...doCampo}
            campo="cep"
            label="CEP"
            placeholder="Informe o CEP"
            mask={maskCep}
            value={endereco.cep}
            onChangeText={cep => void dados.mudarCep(cep)}
          />
        </Campo>
      </View>
      <View style={styles.linha}>
        <Campo flConsultando={flConsultandoCep}>
          <CampoDoCartao
            {...doCampo}
            label="Endereço"
            maxLength={100}
            autoCapitalize="none"
            value={endereco.endereco}
            onChangeText={rua => preencher({endereco: rua})}
          />
        </Campo>
        <Campo>
          <CampoDoCartao
            {...doCampo}
            campo="numero"
            label="Número"
            mask={maskNumero}
            value={endereco.numero}
            onChangeText={numero => preencher({numero})}
          />
        </Campo>
      </View>
      <CampoDoCartao
        {...doCampo}
        label="Complemento"
        autoCapitalize="none"
        value={endereco.complemento}
        onChangeText={complemento => preencher({complemento})}
      />
      <View style={styles.linha}>
        <Campo flConsultando={dados.estados.flFetching || flConsultandoCep} mensagem={erro?.estado}>
          <CustomSelectMenu
            placeholder="UF"
            data={dados.estados.data}
            value={endereco.uf}
            labelExtractor={({uf}) => uf}
            valueExtractor={({uf}) => uf ?? ''}
            onChangeText={dados.mudarEstado}
            disabled={flDadosDoAluno}
          />
        </Campo>
        <Campo flConsultando={dados.flConsultandoCidades || flConsultandoCep} mensagem={erro?.cidade}>
          <CustomSelectMenu
            placeholder="Cidade"
            data={dados.cidades}
            value={endereco.cidade}
            labelExtractor={({nome}) => nome}
            valueExtractor={({nome}) => nome ?? ''}
            onChangeText={cidade => preencher({cidade})}
            disabled={flDadosDoAluno}
          />
        </Campo>
      </View>
      <View style={styles.linha}>
        <Campo flConsultando={flConsultandoCep}>
          <CampoDoCartao
            {...doCampo}
            campo="bairro"
            label="Bairro"
            value={endereco.bairro}
            onChangeText={bairro => preencher({bairro})}
          />
        </Campo>
      </View>
    </>
  );
}

interface CampoProps {
  /**
   * While true, the children are unmounted. Their values survive because they are kept in
   * `estado`.
   */
  flConsultando?: boolean;
  /**
   * For messages that the child doesn't show itself, such as those of the menus. It stays visible
   * during a lookup as well.
   */
  mensagem?: string;
  children: ReactNode;
}

/**
 * One cell of a row. The placeholder takes the place of the field, so that nobody edits a value
 * that the lookup is about to fill in. The live region lets Android read out a message when it
 * appears.
 */
const Campo = ({flConsultando = false, mensagem, children}: CampoProps) => (
  <View style={styles.campo}>
    {flConsultando ? <SharedListagemPlaceHolderComponent height={48} /> : children}
    {mensagem && (
      <HelperText type="error" accessibilityLiveRegion="polite">
        {mensagem}
      </HelperText>
    )}
  </View>
);

/**
 * Two cells and the gap need 120 + 12 + 120 = 252 points; in a narrower row they wrap. A single
 * cell, such as the district, grows to the full width.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  campo: {flexGrow: 1, flexShrink: 1, flexBasis: 120},
});
