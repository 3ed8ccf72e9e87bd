import { parseJson } from '@core/data/json';

/** The chat with the seller about a product: the option holds the client's words, and whom to write to. */
export function whatsappOffer(
  option: string | undefined,
  title: string,
): { phone_no: string; message: string } {
  const offer = parseJson<{ content?: string; whatsapp_number?: string }>(option);
  const number = parseJson<{ phone_code?: string; phone_number?: string }>(offer?.whatsapp_number);
  return {
    phone_no: `${number?.phone_code ?? ''}${number?.phone_number ?? ''}`,
    message: `${offer?.content ?? ''} ${title}`,
  };
}
