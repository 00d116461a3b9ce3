/** Why the app asks for something, as iPhones say it below their own question. */
interface Reasons {
  place: string;
  camera: string;
  microphone: string;
  photos: string;
  adverts: string;
}

/** By the names that iPhones have for the shops' languages. */
const REASONS = {
  en: {
    place: 'Used to show the stores and pickup points near you.',
    camera: 'Used for photos and videos that you send to us.',
    microphone: 'Used for the sound of videos that you send to us.',
    photos: 'Used to save pictures from the app on your phone.',
    adverts: 'Used to measure our adverts.',
  },
  bg: {
    place: 'За да ви покажем магазините и пунктовете за получаване близо до вас.',
    camera: 'За снимките и видеоклиповете, които ни изпращате.',
    microphone: 'За звука на видеоклиповете, които ни изпращате.',
    photos: 'За да запазвате изображения от приложението в телефона си.',
    adverts: 'За да измерваме ефекта от рекламите си.',
  },
  cs: {
    place: 'Abychom ti ukázali prodejny a výdejní místa v okolí.',
    camera: 'Pro fotky a videa, která nám pošleš.',
    microphone: 'Pro zvuk videí, která nám pošleš.',
    photos: 'Pro ukládání obrázků z aplikace do telefonu.',
    adverts: 'Abychom mohli měřit účinnost naší reklamy.',
  },
  da: {
    place: 'Så vi kan vise dig butikker og afhentningssteder nær dig.',
    camera: 'Til billeder og videoer, som du sender til os.',
    microphone: 'Til lyden i videoer, som du sender til os.',
    photos: 'Til at gemme billeder fra appen på din telefon.',
    adverts: 'Så vi kan måle effekten af vores annoncer.',
  },
  de: {
    place: 'Damit wir dir Stores und Abholstellen in deiner Nähe zeigen können.',
    camera: 'Für Fotos und Videos, die du uns schickst.',
    microphone: 'Für den Ton der Videos, die du uns schickst.',
    photos: 'Um Bilder aus der App auf deinem Handy zu speichern.',
    adverts: 'Damit wir messen können, wie unsere Werbung wirkt.',
  },
  el: {
    place: 'Για να σας δείχνουμε τα καταστήματα και τα σημεία παραλαβής κοντά σας.',
    camera: 'Για τις φωτογραφίες και τα βίντεο που μας στέλνετε.',
    microphone: 'Για τον ήχο των βίντεο που μας στέλνετε.',
    photos: 'Για να αποθηκεύετε εικόνες από την εφαρμογή στο τηλέφωνό σας.',
    adverts: 'Για να μετράμε την απόδοση των διαφημίσεών μας.',
  },
  es: {
    place: 'Para mostrarte las tiendas y los puntos de recogida cercanos.',
    camera: 'Para las fotos y los vídeos que nos envíes.',
    microphone: 'Para el sonido de los vídeos que nos envíes.',
    photos: 'Para guardar imágenes de la aplicación en tu teléfono.',
    adverts: 'Para medir el rendimiento de nuestros anuncios.',
  },
  et: {
    place: 'Et näidata sulle lähedal asuvaid poode ja väljastuspunkte.',
    camera: 'Meile saadetavate fotode ja videote jaoks.',
    microphone: 'Meile saadetavate videote heli jaoks.',
    photos: 'Et salvestada rakenduse pilte sinu telefoni.',
    adverts: 'Et mõõta meie reklaamide tulemuslikkust.',
  },
  fi: {
    place: 'Lähellä olevien myymälöiden ja noutopisteiden näyttämiseen.',
    camera: 'Meille lähettämiäsi kuvia ja videoita varten.',
    microphone: 'Meille lähettämiesi videoiden ääntä varten.',
    photos: 'Sovelluksen kuvien tallentamiseen puhelimeesi.',
    adverts: 'Mainostemme tehon mittaamiseen.',
  },
  fr: {
    place: 'Pour te montrer les magasins et les points de retrait près de chez toi.',
    camera: 'Pour les photos et les vidéos que tu nous envoies.',
    microphone: 'Pour le son des vidéos que tu nous envoies.',
    photos: 'Pour enregistrer des images de l’application sur ton téléphone.',
    adverts: 'Pour mesurer l’efficacité de nos publicités.',
  },
  hr: {
    place: 'Da ti pokažemo trgovine i pickup lokacije u tvojoj blizini.',
    camera: 'Za fotografije i videozapise koje nam šalješ.',
    microphone: 'Za zvuk videozapisa koje nam šalješ.',
    photos: 'Za spremanje slika iz aplikacije na tvoj telefon.',
    adverts: 'Da možemo mjeriti učinak svojih oglasa.',
  },
  hu: {
    place: 'Hogy megmutassuk a közeledben lévő üzleteket és átvételi pontokat.',
    camera: 'A nekünk küldött fotókhoz és videókhoz.',
    microphone: 'A nekünk küldött videók hangjához.',
    photos: 'Hogy az alkalmazás képeit elmenthesd a telefonodra.',
    adverts: 'Hogy mérhessük hirdetéseink hatékonyságát.',
  },
  it: {
    place: 'Per mostrarti i negozi e i punti di ritiro vicino a te.',
    camera: 'Per le foto e i video che ci invii.',
    microphone: 'Per l’audio dei video che ci invii.',
    photos: 'Per salvare le immagini dell’app sul tuo telefono.',
    adverts: 'Per misurare l’efficacia delle nostre pubblicità.',
  },
  lt: {
    place: 'Kad parodytume netoliese esančias parduotuves ir atsiėmimo punktus.',
    camera: 'Nuotraukoms ir vaizdo įrašams, kuriuos mums siunti.',
    microphone: 'Mums siunčiamų vaizdo įrašų garsui.',
    photos: 'Kad galėtum įrašyti programėlės paveikslėlius į savo telefoną.',
    adverts: 'Kad galėtume matuoti savo reklamos veiksmingumą.',
  },
  lv: {
    place: 'Lai parādītu tev tuvumā esošos veikalus un saņemšanas punktus.',
    camera: 'Fotoattēliem un video, ko tu mums sūti.',
    microphone: 'Mums sūtīto video skaņai.',
    photos: 'Lai saglabātu lietotnes attēlus tavā tālrunī.',
    adverts: 'Lai mēs varētu izmērīt savu reklāmu efektivitāti.',
  },
  nb: {
    place: 'For å vise butikker og hentesteder i nærheten av deg.',
    camera: 'Til bilder og videoer som du sender oss.',
    microphone: 'Til lyden i videoer som du sender oss.',
    photos: 'For å lagre bilder fra appen på telefonen din.',
    adverts: 'For å måle effekten av annonsene våre.',
  },
  nl: {
    place: 'Om winkels en afhaalpunten bij jou in de buurt te tonen.',
    camera: 'Voor foto’s en video’s die je ons stuurt.',
    microphone: 'Voor het geluid van video’s die je ons stuurt.',
    photos: 'Om afbeeldingen uit de app op je telefoon te bewaren.',
    adverts: 'Om het effect van onze advertenties te meten.',
  },
  pl: {
    place: 'Aby pokazać sklepy i punkty odbioru w Twojej okolicy.',
    camera: 'Do zdjęć i filmów, które nam wysyłasz.',
    microphone: 'Do dźwięku w filmach, które nam wysyłasz.',
    photos: 'Aby zapisywać obrazy z aplikacji w Twoim telefonie.',
    adverts: 'Aby mierzyć skuteczność naszych reklam.',
  },
  pt: {
    place: 'Para mostrar as lojas e os pontos de levantamento perto de si.',
    camera: 'Para as fotografias e os vídeos que nos envia.',
    microphone: 'Para o som dos vídeos que nos envia.',
    photos: 'Para guardar imagens da aplicação no seu telemóvel.',
    adverts: 'Para medir a eficácia dos nossos anúncios.',
  },
  ro: {
    place: 'Pentru a-ți arăta magazinele și punctele de ridicare din apropiere.',
    camera: 'Pentru fotografiile și videoclipurile pe care ni le trimiți.',
    microphone: 'Pentru sunetul videoclipurilor pe care ni le trimiți.',
    photos: 'Pentru a salva imagini din aplicație pe telefonul tău.',
    adverts: 'Pentru a măsura eficiența reclamelor noastre.',
  },
  ru: {
    place: 'Чтобы показать магазины и пункты самовывоза рядом с тобой.',
    camera: 'Для фото и видео, которые ты нам отправляешь.',
    microphone: 'Для звука в видео, которые ты нам отправляешь.',
    photos: 'Чтобы сохранять изображения из приложения на твой телефон.',
    adverts: 'Чтобы измерять эффективность нашей рекламы.',
  },
  sk: {
    place: 'Aby sme ti ukázali predajne a výdajné miesta v okolí.',
    camera: 'Na fotky a videá, ktoré nám pošleš.',
    microphone: 'Na zvuk videí, ktoré nám pošleš.',
    photos: 'Na ukladanie obrázkov z aplikácie do telefónu.',
    adverts: 'Aby sme mohli merať účinnosť našej reklamy.',
  },
  sl: {
    place: 'Da vam pokažemo trgovine in prevzemna mesta v vaši bližini.',
    camera: 'Za fotografije in videoposnetke, ki nam jih pošljete.',
    microphone: 'Za zvok videoposnetkov, ki nam jih pošljete.',
    photos: 'Za shranjevanje slik iz aplikacije v vaš telefon.',
    adverts: 'Da lahko merimo učinek svojih oglasov.',
  },
  sv: {
    place: 'För att visa butiker och utlämningsställen nära dig.',
    camera: 'För bilder och videor som du skickar till oss.',
    microphone: 'För ljudet i videor som du skickar till oss.',
    photos: 'För att spara bilder från appen i din telefon.',
    adverts: 'För att mäta effekten av våra annonser.',
  },
  uk: {
    place: 'Щоб показати магазини й пункти самовивозу поруч із тобою.',
    camera: 'Для фото та відео, які ти нам надсилаєш.',
    microphone: 'Для звуку у відео, які ти нам надсилаєш.',
    photos: 'Щоб зберігати зображення із застосунку на твоєму телефоні.',
    adverts: 'Щоб вимірювати ефективність нашої реклами.',
  },
} satisfies Record<string, Reasons>;

const nameForApple = ({ place, camera, microphone, photos, adverts }: Reasons) => ({
  NSLocationWhenInUseUsageDescription: place,
  NSCameraUsageDescription: camera,
  NSMicrophoneUsageDescription: microphone,
  NSPhotoLibraryAddUsageDescription: photos,
  NSUserTrackingUsageDescription: adverts,
});

/** An iPhone ends an app that asks without a reason, such as for the camera in a page of the shop. */
export const reasons = {
  ...nameForApple(REASONS.en),
  // Nobody is ever asked these. Packages hold code for them, though, and the App Store wants a reason for that.
  NSLocationAlwaysAndWhenInUseUsageDescription: REASONS.en.place,
  NSMotionUsageDescription: REASONS.en.place,
  NSPhotoLibraryUsageDescription: REASONS.en.camera,
};

export const translatedReasons = Object.fromEntries(
  Object.entries(REASONS).map(([language, texts]) => [language, { ios: nameForApple(texts) }]),
);
