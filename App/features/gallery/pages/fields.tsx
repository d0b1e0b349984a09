/*
 * Renders the form fields in their various states: filled, in error, disabled, masked, and with or
 * without options. Fields that need to react to input are controlled, so their callback stores the
 * new value in a state of this page and the next render passes it back. Others take a defaultValue
 * or a fixed value and report nothing here. The option lists are built once, at module level, so
 * every render hands the fields the same arrays.
 */
import {useState} from 'react';
import {TextInput} from 'react-native-paper';

import {type Mask, mask, maskCpf, maskMoney, maskPhone} from '@/core/texts/masks';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {AutoCompleteComponent} from '@/shared/fields/AutoCompleteComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {CustomTextAreaInput} from '@/shared/fields/CustomTextAreaInput';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {DatePicker} from '@/shared/fields/DatePicker';
import {StarRating} from '@/shared/fields/StarRating';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {moderateScale} from '@/theme/moderateScale';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

/**
 * The array position becomes the id, so 'São Paulo' is 0 and 'Recife' is 4. Reordering the names
 * therefore changes their ids. Since 0 is a valid id, a missing choice has to be recognised by
 * undefined, not by a falsy id.
 */
const POLOS = ['São Paulo', 'Niterói', 'Belo Horizonte', 'Feira de Santana', 'Recife'].map((name, id) => ({
  id,
  name,
}));
/**
 * Ids count from 0 and names from 1: id 0 is 'turma 1' and id 999 is 'turma 1000'. The length
 * gives the search field a large list to filter.
 */
const TURMAS = Array.from({length: 1000}, (_, id) => ({id, name: `turma ${id + 1}`}));
const ASSUNTOS = [
  {label: 'Dúvida sobre a prova', value: 'P'},
  {label: 'Segunda via do boleto, com a data de vencimento atualizada e sem juros', value: 'B'},
  {label: 'Outro assunto', value: 'O'},
];
/**
 * Each pair is a field label and its mask. The labels double as React keys, so they must stay
 * distinct. The satisfies clause gives the inline arrow's text parameter its type and makes each
 * row a tuple, which the destructuring in the page relies on.
 */
const MASCARAS = [
  ['CPF do titular', maskCpf],
  ['Telefone', maskPhone],
  ['Validade', text => mask(text, '99/99')],
  ['Valor da entrada', maskMoney],
] satisfies [string, Mask][];

export default function FieldsPage() {
  // Stays undefined until a rating is given, which keeps "not rated" apart from any number.
  const [nota, setNota] = useState<number>();
  const [text, setText] = useState('Ana Souza');
  // Holds an option's value, such as 'B', not its label. What the menu reports passes through
  // String() first, so the state remains a string even if a number comes in.
  const [subject, setSubject] = useState<string>();
  // Holds the whole chosen item, not just its id. While it is undefined, the ?? in selectedLabel
  // falls back to the generic label.
  const [polo, setPolo] = useState<(typeof POLOS)[number]>();
  const [turma, setTurma] = useState<(typeof TURMAS)[number]>();
  // Can take three shapes, and the caption below the picker shows which one is current. The
  // initial string is printed as it is, a Date is printed through toISOString, thus in UTC, where
  // the day may differ from the local one, and clearing prints "Valor: undefined".
  const [day, setDay] = useState<Date | string | undefined>('2001-03-10');

  return (
    <Pagina>
      <Exemplo titulo="Texto">
        <CustomTextInput mode="outlined" label="Nome social" value={text} onChangeText={setText} />
        <CustomTextInput mode="flat" label="Apelido" defaultValue="Aninha" />
        <CustomTextInput
          mode="outlined"
          label="E-mail"
          defaultValue="ana@"
          error
          errorMessage="E-mail inválido"
          errors={['Use o e-mail que você informou na matrícula', 'Não use espaços']}
          right={<TextInput.Icon icon="email" accessibilityLabel="E-mail" />}
        />
        <CustomTextInput mode="outlined" label="CPF" value="123.456.789-09" disabled />
        <CustomTextAreaInput
          mode="outlined"
          label="Mensagem"
          defaultValue={'Olá!\nNão consigo abrir a aula 3.'}
          multiline
          height={moderateScale(120)}
        />
      </Exemplo>
      <Exemplo titulo="Com máscara">
        {MASCARAS.map(([label, mascara]) => (
          <CustomTextInput key={label} mode="outlined" label={label} mask={mascara} />
        ))}
      </Exemplo>
      <Exemplo titulo="Seleção">
        <CustomSelectMenu
          placeholder="Assunto"
          data={ASSUNTOS}
          value={subject}
          onChangeText={value => setSubject(String(value))}
        />
        <CustomSelectMenu placeholder="Valor fora da lista" data={ASSUNTOS} value={42} mode="flat" />
        <CustomSelectMenu placeholder="Sem opções" error />
        <CustomSelectMenu placeholder="Desabilitada" data={ASSUNTOS} value="P" disabled />
      </Exemplo>
      <Exemplo titulo="Nota">
        <StarRating label="Nota" nota={nota} onNotaChange={setNota} />
      </Exemplo>
      <Exemplo titulo="Data">
        <DatePicker label="Data de nascimento" value={day} onDateChange={setDay} />
        <SharedTextoCaptionComponent>{`Valor: ${day instanceof Date ? day.toISOString() : day}`}</SharedTextoCaptionComponent>
        <SharedButtonComponent mode="text" onPress={() => setDay(undefined)}>
          Limpar a data
        </SharedButtonComponent>
      </Exemplo>
      <Exemplo titulo="Lista com busca">
        <AutoCompleteComponent
          dataSource={POLOS}
          dummyDataSource={POLOS}
          selectedLabel={polo?.name ?? 'Polo'}
          selectedValue={polo}
          placeholder="Buscar polo"
          onItemSelect={(_position, item) => setPolo(item)}
        />
        <AutoCompleteComponent
          dataSource={TURMAS}
          dummyDataSource={TURMAS}
          selectedLabel={turma?.name ?? 'Mil turmas'}
          selectedValue={turma}
          placeholder="Buscar turma"
          onItemSelect={(_position, item) => setTurma(item)}
        />
        <AutoCompleteComponent dataSource={[]} dummyDataSource={[]} selectedLabel="Com erro" hasError />
        <AutoCompleteComponent dataSource={[]} dummyDataSource={[]} selectedLabel="Desabilitada" disabled />
      </Exemplo>
    </Pagina>
  );
}
