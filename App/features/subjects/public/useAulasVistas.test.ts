/*
 * Sends one watched class for each kind of server answer, then reads which ones the phone still
 * keeps for another attempt.
 */
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {useAulasVistas} from './useAulasVistas';

const server = localServer();

test('a watched class that the university refuses is not told again, any other failure is no refusal', async () => {
  await signIn();
  const {marcarVista, reenviarVistas} = useAulasVistas();
  const respostas = {
    recusada: {status: 404},
    semPermissao: {status: 403},
    manutencao: {status: 404, body: '<!doctype html><title>Manutenção</title>'},
    fora: {status: 503},
    aceita: {},
  };
  for (const [cdAula, resposta] of Object.entries(respostas)) {
    await server.control.fault('postAulaSobDemandaVisualizado', resposta);
    await marcarVista({cdUsuario: '123456-7', cdTipo: 'SOB_DEMANDA', cdAula});
  }
  // The list is taken before the new attempts finish, so it shows what the loop left behind. A 404
  // with an HTML page stays pending, unlike the plain 404.
  const pendentes = await reenviarVistas();
  expect(pendentes.map(({cdAula}) => cdAula)).toEqual(['semPermissao', 'manutencao', 'fora']);
});
