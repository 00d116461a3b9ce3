import { type Text, text } from './text';

interface Material {
  name: Text;
  /** The second sentence of a product's description. */
  story: Text;
}

export const materials = {
  leather: {
    name: text('Leather', 'Kůže', 'Leder', 'Koža'),
    story: text(
      'The full-grain leather softens in a week and lasts for years.',
      'Lícová kůže za týden změkne a vydrží roky.',
      'Das Vollleder wird in einer Woche weich und hält jahrelang.',
      'Lícová koža za týždeň zmäkne a vydrží roky.',
    ),
  },
  suede: {
    name: text('Suede', 'Semiš', 'Veloursleder', 'Semiš'),
    story: text(
      'The suede is treated against water; a brush keeps it fresh.',
      'Semiš je ošetřený proti vodě; svěží ho udrží kartáček.',
      'Das Velours ist gegen Wasser behandelt; eine Bürste hält es frisch.',
      'Semiš je ošetrený proti vode; svieži ho udrží kefka.',
    ),
  },
  canvas: {
    name: text('Canvas', 'Plátno', 'Canvas', 'Plátno'),
    story: text(
      'The tightly woven cotton canvas gets better with every scuff.',
      'Hustě tkané bavlněné plátno je s každým oděrem hezčí.',
      'Der dicht gewebte Baumwollcanvas wird mit jeder Schramme besser.',
      'Husto tkané bavlnené plátno je s každým odretím krajšie.',
    ),
  },
  mesh: {
    name: text('Mesh', 'Síťovina', 'Mesh', 'Sieťovina'),
    story: text(
      'The open mesh lets air through; half of its yarn is recycled.',
      'Otevřená síťovina dýchá; polovina příze je recyklovaná.',
      'Das offene Mesh lässt Luft durch; die Hälfte des Garns ist recycelt.',
      'Otvorená sieťovina dýcha; polovica priadze je recyklovaná.',
    ),
  },
  cotton: {
    name: text('Organic cotton', 'Biobavlna', 'Bio-Baumwolle', 'Biobavlna'),
    story: text(
      'The organic cotton is heavy, smooth and washed before it is sewn.',
      'Biobavlna je těžká, hladká a vypraná ještě před šitím.',
      'Die Bio-Baumwolle ist schwer, glatt und vor dem Nähen gewaschen.',
      'Biobavlna je ťažká, hladká a vypraná ešte pred šitím.',
    ),
  },
  fleece: {
    name: text('Brushed fleece', 'Počesaný fleece', 'Angerauter Fleece', 'Počesaný fleece'),
    story: text(
      'The 400-gram fleece is brushed inside and does not pill.',
      'Fleece o gramáži 400 g je uvnitř počesaný a nežmolkuje.',
      'Der 400-Gramm-Fleece ist innen angeraut und fusselt nicht.',
      'Fleece s gramážou 400 g je vnútri počesaný a nežmolkuje.',
    ),
  },
  nylon: {
    name: text('Recycled nylon', 'Recyklovaný nylon', 'Recyceltes Nylon', 'Recyklovaný nylon'),
    story: text(
      'The recycled nylon sheds water and dries on the way home.',
      'Recyklovaný nylon odpuzuje vodu a uschne cestou domů.',
      'Das recycelte Nylon weist Wasser ab und trocknet auf dem Heimweg.',
      'Recyklovaný nylon odpudzuje vodu a uschne cestou domov.',
    ),
  },
  denim: {
    name: text('Denim'),
    story: text(
      'The 13-ounce denim is dyed with a tenth of the usual water.',
      'Třináctiuncový denim je barvený s desetinou obvyklé vody.',
      'Der 13-Unzen-Denim ist mit einem Zehntel des üblichen Wassers gefärbt.',
      'Trinásťuncový denim je farbený s desatinou zvyčajnej vody.',
    ),
  },
  viscose: {
    name: text('Viscose', 'Viskóza', 'Viskose', 'Viskóza'),
    story: text(
      'The viscose from certified forests falls softly and stays cool.',
      'Viskóza z certifikovaných lesů měkce splývá a příjemně chladí.',
      'Die Viskose aus zertifizierten Wäldern fällt weich und bleibt kühl.',
      'Viskóza z certifikovaných lesov mäkko splýva a príjemne chladí.',
    ),
  },
  stretch: {
    name: text('Stretch jersey', 'Pružný úplet', 'Stretch-Jersey', 'Pružný úplet'),
    story: text(
      'The jersey stretches in every direction and is never see-through.',
      'Úplet se natahuje všemi směry a nikdy neprosvítá.',
      'Der Jersey dehnt sich in alle Richtungen und scheint nie durch.',
      'Úplet sa naťahuje všetkými smermi a nikdy nepresvitá.',
    ),
  },
  wool: {
    name: text('Merino wool', 'Merino vlna', 'Merinowolle', 'Merino vlna'),
    story: text(
      'The merino wool warms, breathes and does not itch.',
      'Merino vlna hřeje, dýchá a nekouše.',
      'Die Merinowolle wärmt, atmet und kratzt nicht.',
      'Merino vlna hreje, dýcha a nehryzie.',
    ),
  },
  foam: {
    name: text('Moulded foam', 'Lisovaná pěna', 'Formschaum', 'Lisovaná pena'),
    story: text(
      'The foam is moulded in one piece and floats if it has to.',
      'Pěna je lisovaná v jednom kuse a v nouzi i plave.',
      'Der Schaum ist aus einem Stück geformt und schwimmt, wenn es sein muss.',
      'Pena je lisovaná v jednom kuse a v núdzi aj pláva.',
    ),
  },
  acetate: {
    name: text('Acetate', 'Acetát', 'Acetat', 'Acetát'),
    story: text(
      'The acetate frame is polished by hand and comes with a soft case.',
      'Acetátová obroučka je leštěná ručně a přijde s měkkým pouzdrem.',
      'Der Acetatrahmen ist von Hand poliert und kommt mit weichem Etui.',
      'Acetátový rám je leštený ručne a príde s mäkkým puzdrom.',
    ),
  },
  steel: {
    name: text('Stainless steel', 'Nerezová ocel', 'Edelstahl', 'Nehrdzavejúca oceľ'),
    story: text(
      'The steel case is waterproof to 50 metres; the battery runs for three years.',
      'Ocelové pouzdro je vodotěsné do 50 metrů; baterie vydrží tři roky.',
      'Das Stahlgehäuse ist bis 50 Meter wasserdicht; die Batterie hält drei Jahre.',
      'Oceľové puzdro je vodotesné do 50 metrov; batéria vydrží tri roky.',
    ),
  },
  plantBased: {
    name: text('Plant-based formula', 'Rostlinné složení', 'Pflanzliche Rezeptur', 'Rastlinné zloženie'),
    story: text(
      'The formula is plant-based and safe for leather, suede and mesh.',
      'Složení je rostlinné a šetrné ke kůži, semiši i síťovině.',
      'Die Rezeptur ist pflanzlich und schont Leder, Velours und Mesh.',
      'Zloženie je rastlinné a šetrné ku koži, semišu aj sieťovine.',
    ),
  },
  digital: {
    name: text('Digital', 'Digitální', 'Digital', 'Digitálna'),
    story: text(
      'It is valid for three years, in the stores and online.',
      'Platí tři roky, v prodejnách i online.',
      'Sie gilt drei Jahre, in den Stores und online.',
      'Platí tri roky, v predajniach aj online.',
    ),
  },
} satisfies Record<string, Material>;

export type MaterialId = keyof typeof materials;
