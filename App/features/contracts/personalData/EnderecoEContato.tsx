/*
 * Lays out the places of birth and residence, the address, and the ways to reach the student. Both
 * places use the same component with other field names and their own list of cities, because each
 * depends on its own state. Two fields, the academic e-mail and the religion, appear only for some
 * students.
 */
import {mask} from '@/core/texts/masks';
import {FieldRow} from '@/shared/fields/FieldRow';
import {CampoSelecao} from '../forms/CampoSelecao';
import {CampoTexto} from '../forms/CampoTexto';
import {opcoes} from '../forms/opcoes';
import {isTeologia, temMailbox} from './cadastro';
import {Lugar} from './Lugar';
import type {CadastroState} from './useAtualizarDadosState';

const RELIGIOES = opcoes(
  'Não informar',
  'Protestante Pentecostal',
  'Comunidade Neopentecostal',
  'Evangélica Histórica',
  'Oriental',
  'Católica',
  'Protestante histórico',
  'Outra',
);
/**
 * The dot and hyphen are for display only; 87.013-001 is sent as 87013001.
 */
const mascaraCep = (texto: string) => mask(texto, '99.999-999');
/**
 * `as const` keeps the literal types; as plain strings these values wouldn't fit the props of a
 * text field.
 */
const email = {keyboardType: 'email-address', autoCapitalize: 'none'} as const;
const telefone = {keyboardType: 'phone-pad'} as const;

/**
 * The pairs given to `Lugar` are a field's name and its label. `noExterior` replaces the labels of
 * state and city when the country isn't Brazil.
 */
export const EnderecoEContato = (state: CadastroState) => {
  // The optional fields depend on `recebido`, the record as the server sent it, and not on
  // `registro`. So emptying the academic e-mail while typing doesn't make its field vanish.
  const {campo, recebido, listas} = state;
  return (
    <>
      <Lugar
        {...state}
        pais={['paisNascimento', 'Pais Nascimento']}
        estado={['ufNascimento', 'Estado Nascimento']}
        cidade={['cidadeNascimento', 'Cidade Nascimento']}
        noExterior={['Estado Nascimento', 'Cidade Nascimento']}
        cidades={listas.cidadesNascimento}
      />
      <Lugar
        {...state}
        pais={['pais', 'Pais Residência']}
        estado={['uf', 'Estado Residência']}
        cidade={['municipio', 'Cidade Residência']}
        noExterior={['Estado', 'Cidade']}
        cidades={listas.cidadesResidencia}
      />
      <CampoTexto {...campo('endereco', 'Endereço *')} />
      <FieldRow>
        <CampoTexto {...campo('end_num', 'Número *')} />
        <CampoTexto {...campo('cep', 'CEP *')} mask={mascaraCep} />
      </FieldRow>
      <CampoTexto {...campo('end_compl', 'Complemento')} />
      <CampoTexto {...campo('bairro', 'Bairro *')} />
      <CampoTexto {...campo('e_mail', 'Email *')} {...email} />
      {temMailbox(recebido) && <CampoTexto {...campo('mailbox', 'Email Acadêmico')} {...email} />}
      {isTeologia(recebido) && <CampoSelecao {...campo('tipoReligiao', 'Religião')} opcoes={RELIGIOES} />}
      <FieldRow minWidth={100}>
        <CampoTexto {...campo('ddd_fone', 'DDD')} {...telefone} />
        <CampoTexto {...campo('fone', 'Telefone')} {...telefone} />
      </FieldRow>
      <FieldRow minWidth={100}>
        <CampoTexto {...campo('ddd_fone_celular', 'DDD')} {...telefone} />
        <CampoTexto {...campo('celular', 'Celular')} {...telefone} />
      </FieldRow>
    </>
  );
};
