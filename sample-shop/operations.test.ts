/*
 * Sends the documents of the contract to a freshly opened shop and demands that the answers hold
 * something. The operations that depend on earlier ones run first, as stories in a fixed order:
 * account, address and list, cart and order, later care of orders, release. They hand ids, tokens
 * and keys from one answer to the next request. Each success is noted by operation name in one
 * set, and a last sweep sends whatever is not in that set, with variables from a table. A failing
 * story step ends the test at once, whereas failures in the sweep are gathered and reported
 * together.
 */
import * as contract from 'core-api';

import { samples } from './data/catalogue';
import { SAMPLE_PASSWORD } from './data/customers';
import { outfits } from './data/outfits';
import { openShop, Shopper } from './shopper';
import { findVariant } from './world/stock';

/**
 * Picks the operations by export name, so a newly generated string export ending in "Document"
 * joins the sweep without a change here. If it needs variables, it also needs an entry in
 * VARIABLES or a step in a story.
 */
const documents = Object.entries(contract).flatMap(([name, value]) =>
  name.endsWith('Document') && typeof value === 'string' ? [value] : [],
);

/**
 * The name inside the text is the key for both VARIABLES and the set of asked operations: "query
 * cart { … }" gives "cart". A text that does not start with a named query or mutation stands for
 * itself.
 */
const nameOf = (document: string) => document.match(/^\s*(?:query|mutation) (\w+)/)?.[1] ?? document;

/** Somewhere in the answer stands a value that a screen could draw. */
const holdsAnything = (value: unknown): boolean =>
  value !== null && typeof value === 'object' ? Object.values(value).some(holdsAnything) : value != null;

const shoe = samples.plain;
/**
 * A variant id is the product id with a two-digit ending. The same variant goes into the cart and
 * is looked up later for its ean.
 */
const size = `${shoe}03`;
/**
 * Indexing may yield undefined for the type checker, hence the optional chaining wherever the
 * outfit is used in the table.
 */
const outfit = outfits[0];
const home = { street: 'Lesní', streetNumber: '3', city: 'Liberec', postcode: '46001', countryIsoCode: 'CZ' };
const person = { firstName: 'Alex', lastName: 'Novak', phone: '+420601234567' };
/**
 * Shared by two operations: the table sends it to validate, and the release story saves it. A
 * change here reaches both.
 */
const registration = {
  ...person,
  raffleId: '9001',
  sizeId: 'footwear-42',
  email: 'runner@example.com',
  delivery: home,
  grantedConsents: ['release-terms-3'],
  verificationToken: 'human',
};

/** What the operations are sent that need nothing to have happened before. The others are part of a story below. */
const VARIABLES: Record<string, Record<string, unknown>> = {
  addDeviceToken: { input: { firebaseId: 'anonymous', token: 'push' } },
  availability: { id: shoe },
  consents: { event: 'REGISTRATION' },
  customerListsListing: { input: {} },
  detectDeeplinkRedirect: { url: `https://example.com/cs/product/${shoe}` },
  followBrand: { id: '102' },
  giftGuide: { input: { page: 1 } },
  listingMiddle: { listingId: '6000', listingType: 'CATEGORY' },
  locations: { country: 'RO' },
  outfitsByMainProduct: { productId: outfit?.pieces[0]?.productId },
  outfitsDetail: { id: outfit?.id, withMainProduct: true },
  outfitsFitProduct: { id: shoe },
  outfitsProduct: { id: outfit?.pieces[0]?.productId },
  pickupPoint: { input: { id: 'DPD_0_0_0' } },
  pickupPoints: { input: { coordinates: { lat: 50.09, lon: 14.45 }, pickupPointCarriers: ['DPD'] } },
  productDetail: { id: shoe },
  productRating: { productId: samples.onSale, page: 1, perPage: 3 },
  productsBrand: { brandId: '101', input: { page: 1 } },
  productsListing: { categoryId: '6000', input: { page: 1 } },
  raffle: { id: '9001' },
  recentlyViewed: { productIds: [shoe] },
  releasesListing: { page: 1 },
  search: { query: 'halden', input: { page: 1 } },
  setStockAlert: { productId: samples.soldOut, attributeId: 'footwear-42', email: 'alex@example.com' },
  similarProducts: { productId: shoe },
  sizeGuide: { productId: shoe },
  suggest: { query: 'halden' },
  unfollowBrand: { id: '102' },
  updateBrands: { ids: ['101'] },
  updateSizes: { input: [{ name: 'EU', type: 'footwear', value: '42' }] },
  validate: { input: registration },
  wishlistDetail: { uuid: 'inspiration-1', page: 1 },
};

let shop: Awaited<ReturnType<typeof openShop>>;
// One shop serves the whole file, and its address is known only after this has finished. That is
// why the shopper is made inside the test and not at the top.
beforeAll(async () => {
  shop = await openShop();
});
afterAll(() => shop.close());

test('all operations of the contract answer', async () => {
  const asked = new Set<string>();
  const shopper = new Shopper(shop.address, 'cs');
  // Every request of the test passes through here, so the error text names its operation and
  // success is recorded in one place. The type parameter only describes the answer to the
  // compiler; nothing checks it at run time.
  async function ask<Answer>(document: string, variables?: Record<string, unknown>) {
    const answer = await shopper.ask<Answer>(document, variables).catch((error: Error) => {
      throw new Error(`${nameOf(document)}: ${error.message}`);
    });
    // An answer without an error can still be hollow: { a: { b: null }, c: [] } is refused here.
    // False, 0 and an empty string count as values, so { a: false } passes.
    if (!holdsAnything(answer)) throw new Error(`${nameOf(document)} answers with nothing`);
    // Stands after both checks, so that an operation that failed is not marked as asked.
    asked.add(nameOf(document));
    return answer;
  }
  // Reads the entry at index 0 of the outbox, which has to be the message just caused. Call it
  // directly after the operation that sends something, before another message can take that place.
  const sent = async () => (await (await fetch(`${shop.address}/control/outbox`)).json())[0];

  // an account comes and goes
  await ask(contract.CreateUserDocument, {
    input: {
      email: 'fresh@example.com',
      password: SAMPLE_PASSWORD,
      consents: [{ name: 'registration-terms-4', value: true }],
    },
  });
  await ask(contract.UpdateUserDocument, { input: { birthdate: '1990-04-01' } });
  await ask(contract.ResetPasswordDocument, { input: { email: 'fresh@example.com' } });
  // The token is the last part of the mailed link: one that ends in "/reset/abc" gives "abc". The
  // login that follows uses the password set here.
  await ask(contract.SetNewPasswordDocument, { password: 'boots', token: (await sent()).link.split('/').at(-1) });
  await ask(contract.LoginUserDocument, { input: { email: 'fresh@example.com', password: 'boots' } });
  await ask(contract.RemoveAccountDocument);
  await ask(contract.LoginExternalDocument, { input: { type: 'GOOGLE', accessToken: 'google-token' } });
  // The stories below rely on this being the last login. The account made above is removed by now,
  // and the external login came in between.
  await ask(contract.LoginUserDocument, { input: { email: 'alex@example.com', password: SAMPLE_PASSWORD } });

  // an address and a list
  const { CustomerOps } = await ask<contract.CreateAddressMutation>(contract.CreateAddressDocument, {
    input: { ...person, location: home },
  });
  // Takes the last address of the list as the one just created. Both the update and the removal
  // need its id, so the removal has to come last.
  const addressId = CustomerOps?.createAddress?.viewer?.addresses?.at(-1)?.id;
  await ask(contract.UpdateAddressDocument, { addressId, input: { ...person, alias: 'Cottage', location: home } });
  await ask(contract.RemoveAddressDocument, { addressId });
  const { CustomerListOps } = await ask<contract.CustomerListCreateMutation>(contract.CustomerListCreateDocument, {
    input: { name: 'Spring' },
  });
  // Two keys for the same list: the detail page asks by uuid, the changes go by id. If the
  // creation returned no list, both are undefined and the next steps carry no key.
  const { id, uuid } = CustomerListOps?.create?.customerList ?? {};
  await ask(contract.CustomerListAddProductDocument, { input: { id, productId: shoe } });
  await ask(contract.CustomerListsDetailDocument, { uuid, page: 1 });
  await ask(contract.CustomerListRemoveProductDocument, { input: { id, productId: shoe } });
  await ask(contract.CustomerListUpdateDocument, { id, input: { name: 'Summer' } });
  await ask(contract.CustomerListDeleteDocument, { id });

  // a cart becomes an order, twice
  await ask(contract.AddProductDocument, { variant: size });
  await ask(contract.UpdateProductQuantityDocument, { input: { variant: size, quantity: 2 } });
  await ask(contract.AddVoucherDocument, { input: { code: 'WELCOME10' } });
  await ask(contract.RemoveVoucherDocument, { input: { code: 'WELCOME10' } });
  await ask(contract.AddAdditionalServiceDocument, { additionalService: '31' });
  await ask(contract.RemoveAdditionalServiceDocument, { additionalService: '31' });
  await ask(contract.ChangeCountryDocument, { input: { country: 'CZ' } });
  await ask(contract.ChangeCarrierDocument, { input: { carrier: '15' } });
  await ask(contract.ChangePaymentDocument, { input: { payment: '21' } });
  await ask(contract.ChangePartialAddressDocument, { input: { ...person, email: 'alex@example.com' } });
  await ask(contract.SendCodeDocument);
  // The code exists only in the message caused by the line before, so these two steps belong
  // together.
  await ask(contract.CodeVerifyDocument, { code: (await sent()).code });
  const first = await ask<contract.CreateOrderMutation>(contract.CreateOrderDocument);
  const { orderId, secureKey } = first.CartOps?.createOrder ?? {};
  // The first order supplies the goods for the second round. Its id and key are both needed, so
  // they are kept from the answer above.
  await ask(contract.RecreateFromOrderDocument, { orderId, secureKey });
  await ask(contract.ChangeCarrierDocument, { input: { carrier: '11' } });
  await ask(contract.ChangeFullAddressDocument, {
    input: { email: 'alex@example.com', deliveryAddress: { ...person, location: home } },
  });
  await ask(contract.FastCheckoutDocument);
  // Read before the second order is placed, because the id of this cart is needed for cloning it
  // further down.
  const { cart } = await ask<contract.CartQuery>(contract.CartDocument);
  // These queries are asked while the cart is still waiting to be ordered, not in the final sweep,
  // where the second order would already have been placed.
  for (const document of documents.filter((text) => /^query (checkout|contactForm|additional)/.test(text)))
    await ask(document);
  const second = await ask<contract.CreateOrderMutation>(contract.CreateOrderDocument);
  const order = second.CartOps?.createOrder ?? {};
  const { PaymentOps } = await ask<contract.InitSessionMutation>(contract.InitSessionDocument, {
    orderId: order.orderId,
    secureToken: order.secureKey,
  });
  // The session is a union, and not every member has a paymentId. The check narrows the type;
  // otherwise null is sent.
  const session = PaymentOps?.initSession;
  await ask(contract.CompleteSessionDocument, {
    paymentId: session && 'paymentId' in session ? session.paymentId : null,
    additionalData: '{}',
  });
  await ask(contract.ThankYouDocument, { input: { orderId: order.orderId, secureKey: order.secureKey } });
  await ask(contract.CloneDocument, { id: cart?.id, token: 'of somebody else' });

  // what happens to orders afterwards
  const { orders } = await ask<contract.OrdersListingQuery>(contract.OrdersListingDocument, { page: 1 });
  // Finds an order in the given state but leaves out the one placed above, so the steps on
  // existing orders do not touch it. Without a match the id is undefined.
  const idOf = (type: string) =>
    orders?.listing?.items?.find((item) => item.state?.type === type && item.id !== order.orderId)?.id;
  const inStore = idOf('READY_FOR_PERSONAL_PICKUP');
  const ean = findVariant(size)?.variant.ean;
  await ask(contract.OrdersDetailDocument, { id: inStore });
  await ask(contract.ExtendPickupTimeDocument, { orderId: inStore });
  await ask(contract.InitiatePickupDocument, { orderID: inStore });
  await ask(contract.PickupAtStoreStatusDocument, { orderId: inStore });
  await ask(contract.PickupAtStoreStatusesDocument, { orderIds: [inStore] });
  await ask(contract.InStoreByOrderDocument, { orderId: inStore });
  // Cancels one product of the order placed above, while the next line cancels a whole order,
  // which idOf guarantees to be a different one.
  await ask(contract.CancelOrderProductDocument, { id: order.orderId, ean });
  await ask(contract.CancelOrderDocument, { id: idOf('BEING_PREPARED') });

  // a release
  const { ReleasesRegistrationOps } = await ask<contract.RegistrationSaveMutation>(contract.RegistrationSaveDocument, {
    input: registration,
  });
  const registrationId = ReleasesRegistrationOps?.save?.registrationId;
  await ask(contract.MakePaymentDocument, { input: { registrationId, data: '{}' } });
  // Replaces the table's entry before the sweep reads it, so that validate is sent with the id of
  // the saved registration.
  VARIABLES.validate = { input: { ...registration, registrationId } };

  // Asked here and not in the sweep because the translation below needs the id of a review. The
  // table's variables are reused.
  const { reviews } = await ask<contract.ProductRatingQuery>(
    contract.ProductRatingDocument,
    VARIABLES.productRating ?? {},
  );
  await ask(contract.TranslateDocument, { reviewId: reviews?.productRating?.reviews?.[0]?.id, language: 'cs' });

  const failures: string[] = [];
  // Runs one request after the other and collects the messages, so a single run shows all the
  // remaining operations that fail. An operation without an entry in the table is sent without
  // variables.
  for (const document of documents.filter((text) => !asked.has(nameOf(text))))
    await ask(document, VARIABLES[nameOf(document)]).catch(({ message }: Error) => failures.push(message));
  expect(failures).toEqual([]);
});
