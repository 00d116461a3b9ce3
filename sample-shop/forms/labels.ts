/*
 * Holds the field titles that the address, contact and release forms share, worded in English,
 * Czech, German and Slovak.
 */
import { text } from '../data/text';

/**
 * Entries stay Text instead of plain strings because the language depends on the request:
 * createForm turns them into a string with the context's say. Position alone tells the languages
 * apart, so a new entry has to keep the same order, and a word that is alike in several languages,
 * such as Firma, is repeated.
 */
export const labels = {
  address: text('Address name', 'Název adresy', 'Name der Adresse', 'Názov adresy'),
  city: text('City', 'Město', 'Ort', 'Mesto'),
  company: text('Company', 'Firma', 'Firma', 'Firma'),
  companyId: text('Company ID', 'IČO', 'Firmennummer', 'IČO'),
  country: text('Country', 'Země', 'Land', 'Krajina'),
  customerNumber: text('Customer number', 'Zákaznické číslo', 'Postnummer', 'Zákaznícke číslo'),
  email: text('E-mail', 'E-mail', 'E-Mail', 'E-mail'),
  firstName: text('First name', 'Jméno', 'Vorname', 'Meno'),
  lastName: text('Last name', 'Příjmení', 'Nachname', 'Priezvisko'),
  newsletter: text('Send me news', 'Posílejte mi novinky', 'Neuigkeiten senden', 'Posielajte mi novinky'),
  note: text('Note for the carrier', 'Poznámka pro dopravce', 'Hinweis für den Zusteller', 'Poznámka pre dopravcu'),
  password: text('Password', 'Heslo', 'Passwort', 'Heslo'),
  passwordAgain: text('Password again', 'Heslo znovu', 'Passwort wiederholen', 'Heslo znova'),
  phone: text('Phone', 'Telefon', 'Telefon', 'Telefón'),
  postcode: text('Postcode', 'PSČ', 'Postleitzahl', 'PSČ'),
  region: text('Region', 'Kraj', 'Region', 'Kraj'),
  state: text('State', 'Stát', 'Bundesstaat', 'Štát'),
  street: text('Street', 'Ulice', 'Straße', 'Ulica'),
  streetNumber: text('House number', 'Číslo domu', 'Hausnummer', 'Číslo domu'),
  vatNumber: text('VAT number', 'DIČ', 'USt-IdNr.', 'DIČ'),
};
