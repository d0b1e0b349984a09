/*
 * Lays out the fields on identity: documents, marital status, race, sex and the names of student
 * and parents. Values, labels and handlers come from the shared state through `campo`; this part
 * only adds masks, lists and lengths.
 */
import {mask, maskCpf, maskDate} from '@/core/texts/masks';
import {FieldRow} from '@/shared/fields/FieldRow';
import {CampoSelecao} from '../forms/CampoSelecao';
import {CampoTexto} from '../forms/CampoTexto';
import {ESTADOS_CIVIS} from '../forms/opcoes';
import {digitos} from '../forms/valores';
import type {CadastroState} from './useAtualizarDadosState';

/**
 * Written out because the stored value is a letter and differs from the label.
 */
const SEXOS = [
  {valor: 'M', rotulo: 'Masculino'},
  {valor: 'F', rotulo: 'Feminino'},
];
/** New identity cards have 11 digits like the CPF, old ones up to 10. */
const mascaraRg = (texto: string) => mask(texto, digitos(texto).length > 10 ? '99999999999' : '999999999-9');

/**
 * The issue date is shown from `rg_dtexp.digitada`, the text as typed, while `rg_dtexp` holds the
 * date to send: 01/02/2020 becomes 2020-02-01. Its `valor` and `onMudar` must therefore come after
 * the spread of `campo`, or the field would show and change the stored form.
 */
export const DadosPessoais = ({campo, registro, listas, onMudarExpedicao}: CadastroState) => (
  <>
    <FieldRow>
      <CampoTexto {...campo('cpf', 'CPF **')} placeholder="Seu CPF" mask={maskCpf} />
      <CampoTexto {...campo('rg_num', 'RG **')} placeholder="Seu RG" mask={mascaraRg} />
    </FieldRow>
    <CampoTexto {...campo('rg_emissor', 'RG: Orgão Expedidor *')} maxLength={50} />
    <FieldRow>
      <CampoTexto
        {...campo('rg_dtexp', 'RG: Data Expedição')}
        valor={registro['rg_dtexp.digitada']}
        onMudar={onMudarExpedicao}
        mask={maskDate}
      />
      <CampoSelecao {...campo('est_civil', 'Estado Civil *')} opcoes={ESTADOS_CIVIS} />
    </FieldRow>
    <FieldRow>
      <CampoSelecao {...campo('cor_raca', 'Cor/Raça *')} opcoes={listas.coresRacas.data} />
      <CampoSelecao {...campo('sexo', 'Sexo *')} opcoes={SEXOS} />
    </FieldRow>
    <CampoTexto {...campo('nome_compl', 'Nome')} />
    <CampoTexto {...campo('nome_pai', 'Nome do Pai *')} />
    <CampoTexto {...campo('nome_mae', 'Nome da Mãe *')} />
  </>
);
