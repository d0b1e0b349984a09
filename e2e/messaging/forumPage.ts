import type {Page} from '@playwright/test';

import type {Forum, RespostaTopico} from '../../App/api/main/forumTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';

export const aluna = {username: '123456-7', password: 'norvel123'};

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});

/** A post of the student's own appears twice: above the discussions and among them. */
export const cartoes = (page: Page, texto: string) => page.getByRole('article').filter({hasText: texto});

export async function abrirTopico(page: Page, {control}: LocalServer, idTopico = 711) {
  const foruns = await control.get<Forum[]>(aluna.username, 'forunsDaDisciplina');
  for (const forum of foruns) {
    const topico = forum.topicoList?.find(({id}) => id === idTopico);
    if (topico) await page.goto(screenAddress('ForumScreen', {forum, topico, cdShortname: 'CALC1_51_2026'}));
  }
}

export const postsCom = async ({control}: LocalServer, texto: string) =>
  (await control.get<RespostaTopico[]>(aluna.username, 'postsDoForum')).filter(({dsTexto}) =>
    dsTexto?.includes(texto),
  );
