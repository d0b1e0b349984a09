/*
 * Maps addresses of outside services to handlers made by `page`, so each route differs only in its
 * path and title. The handlers are created once, on import, and answer with what the request sent.
 * No route passes its own text or a link, so they all show the default sentence.
 */
import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /office/mail/': page('Office 365'),
  'GET /carrevo/HEstAutenticacao.aspx': page('Drovenalia Carreiras'),
  'GET /brota/': page('Portal Brota'),
  'GET /guia/{instituicao}': page('Guia Acadêmico'),
  'GET /microscopia/Arquivo/ID/3323/menu/': page('Microscopia Digital - Atlas'),
  'GET /pearson/login': page('Virtual Pearson'),
  'GET /jaypee/Home/Index': page('Biblioteca Jaypee'),
  'GET /minha-biblioteca/{acesso}': page('Minha Biblioteca'),
  'GET /uptodate/online': page('Uptodate'),
  'GET /tribunais': page('Revistas dos Tribunais'),
  'GET /artigos/login.aspx': page('Pesquisa de Artigos/E-books'),
  'GET /msdnaa/WebStore/Welcome.aspx': page('Programa MSDNAA'),
  'GET /ieee/xpl/RecentIssue.jsp': page('IEEE'),
  'GET /quenmira/plataforma': page('Quenmira'),
  'GET /quenmira/indicacao/{codigo}': page('Inscrição por indicação'),
} satisfies Answers;
