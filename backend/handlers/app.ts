/*
 * Lets a client app introduce itself by uuid, trade its account for a token, fetch its definition
 * and ask whether its version may stay. The route table ties addresses to handlers, which receive
 * the client already resolved in the call and answer with plain objects. Nothing here changes the
 * client's data.
 */
import { newToken } from '../client/client-app';
import { Call, found, Refusal, Route } from '../wire/call';
import { wireSinglePosts, wireTerm } from '../wire/content';
import { wireOptions } from '../wire/metas';

/** Who the client app is, its token, its definition and its newest version. */
export const appRoutes: Route[] = [
  { name: 'get_app_data', at: 'POST /v1/get-company-by-uuid', answer: getAppData },
  { name: 'post_token', at: 'POST /v1/generate-token', answer: generateToken },
  { name: 'get_app', at: 'GET /v1/company/:appId/:userId?', token: 'bearer', answer: getApp },
  { name: 'post_check_app_version', at: 'POST /v1/company-check-version', answer: checkVersion },
];

function getAppData({ client, body }: Call) {
  if (body.company_uuid !== client.uuid) return { success: 'false', message: 'No such app' };
  const { company_id, email, app_name, home_id, home_template } = client.app;
  // Without a `home_template`, the feature type of the home term stands in, so `home_id` must then
  // be a key of `client.terms`.
  return {
    success: 'true',
    company_id,
    email,
    app_name,
    home_id: String(home_id),
    home_template: home_template ?? client.terms[home_id].feature_type,
    theme: JSON.stringify({ colors: client.theme }),
  };
}

function generateToken({ client, body }: Call) {
  const { email, password, company_id } = client.app;
  // The company id is compared as text, so 7 and "7" match; email and password must be equal as
  // they are.
  const isAccount =
    body.email === email && body.password === password && String(body.company_id) === String(company_id);
  if (!isAccount) throw new Refusal(401, 'Wrong account');
  return { token: newToken(client) };
}

function getApp({ client, params, lang }: Call) {
  // The user only has to exist: the definition below is the same with or without one.
  if (params.userId) {
    found(
      client.users.find((user) => String(user.id) === params.userId),
      'user',
    );
  }
  return {
    options: wireOptions(client),
    terms: client.menu.map((id, no) => ({ ...wireTerm(client, id), no })),
    posts: wireSinglePosts(client, client.menu, lang),
    vendor_meta: client.vendor_meta,
    pwa: client.pwa,
    country_has_cities: client.country_has_cities,
  };
}

/** The option `newest_version` is for this server alone; without it, every version may stay. */
function checkVersion({ client, body }: Call) {
  const { newest_version, link_playstore, link_appstore } = client.options;
  return {
    version: !newest_version || compareVersions(body.version, newest_version) >= 0,
    link_playstore,
    link_appstore,
  };
}

/**
 * Digit runs compare as numbers, so 1.10.0 ranks above 1.9.0, which plain text order would
 * reverse.
 */
function compareVersions(one: unknown, other: unknown): number {
  return String(one).localeCompare(String(other), 'en', { numeric: true });
}
