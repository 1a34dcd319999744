import type { FastifyInstance } from 'fastify';
import { ARTICLES, articlePage, PRODUCT } from '../pages/website.ts';

/** Stand-ins for the product, help and legal pages that the app links to. All are in English. */
export function websiteRoutes(app: FastifyInstance): void {
  app.get('/', (_request, reply) => reply.redirect(`/en_gb/${PRODUCT.path}`));
  for (const article of ARTICLES) {
    app.get(`/:locale/${article.path}`, (_request, reply) =>
      reply.type('text/html').send(articlePage(article)),
    );
  }
}
