/*
 * Prepares the save and the removal of an account for sendOnce. Each comes with a lookup that
 * fetches the accounts again and checks whether the change is already there.
 */
import type {DadosGeraisECadastrais} from '@/api/main/lyceum/cadastroTypes';
import type {Load} from '@/core/hooks/useLoad';
import {foundOrNone, ifLoaded} from '@/core/http/ifLoaded';
import {sendOnce} from '@/core/http/sendOnce';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {isSameId} from '@/core/texts/isSameId';
import {useKestraboniService} from '../public/useKestraboniService';
import {type Campos, type ContaPixAutomatico, isContaCadastrada, isGravada} from './contaPixAutomatico';

interface Options {
  item: ContaPixAutomatico;
  campos: Campos;
  aluno: Load<DadosGeraisECadastrais>;
}

export function useEnvioPixAutomatico({item, campos, aluno}: Options) {
  const {cdUsuario: student = ''} = useGlobalContextService();
  const service = useKestraboniService();
  const flAtualizar = isContaCadastrada(item);

  const send = async () => {
    const {bank, charge = [], ...resto} = campos;
    // The form locks the other fields of a registered account, so the charges are all that an
    // update carries.
    if (flAtualizar) return service.atualizarBancoPixAutomatico({id: item.id ?? '', student, charge});
    // Uses the loaded student if there is one and otherwise fetches it now.
    const headOffice = aluno.data?.faculdade ?? (await aluno.fetch())?.faculdade;
    return service.cadastrarBancoPixAutomatico({
      ...resto,
      id: item.id,
      headOffice,
      student,
      bank: bank?.id,
      charge,
    });
  };
  // An item that isn't registered is looked up by bank, branch and account number, even if it has
  // an id.
  const id = flAtualizar ? item.id : undefined;
  const procurarIguais = () =>
    ifLoaded(service.buscarCofresPixAutomatico(student), (cofres = []) =>
      cofres.filter(cofre => isGravada(cofre, campos, id)),
    );
  // The key covers the account and its charges, so changing any of them makes it a different
  // request.
  const salvar = () =>
    sendOnce({
      key: `Pix automático ${JSON.stringify([id, campos.bank?.id, campos.agency, campos.account, campos.charge])}`,
      send,
      recordsBefore: flAtualizar ? [] : foundOrNone(procurarIguais),
      findRecords: procurarIguais,
      idOf: cofre => cofre.id,
    });
  const remover = () =>
    sendOnce({
      key: `remover Pix automático ${item.id}`,
      send: () => service.removerBancoPixAutomatico(item.id ?? ''),
      recordsBefore: [],
      // Here success means absence: the check holds when no account has the removed id.
      findRecords: () =>
        ifLoaded(
          service.buscarCofresPixAutomatico(student),
          cofres => !cofres?.some(cofre => isSameId(cofre.id, item.id)),
        ),
    });

  return {salvar, remover};
}
