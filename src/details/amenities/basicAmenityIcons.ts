/** The large icons of the basic amenities, by their keys. */
export const basicAmenityIcons = new Map<string, number>(
  Object.entries({
    aussenschwimmbecken: require('../../../assets/images/amenities/zantor/qz_icon_aussenschwimmbecken.webp'),
    barrierefreie_zimmer: require('../../../assets/images/amenities/zantor/qz_icon_barrierefreie_zimmer.webp'),
    'business-bereich': require('../../../assets/images/amenities/zantor/qz_icon_business-bereich.webp'),
    fahrradverleih: require('../../../assets/images/amenities/zantor/qz_icon_fahrradverleih.webp'),
    fitness: require('../../../assets/images/amenities/zantor/qz_icon_fitness.webp'),
    hallenbad_haus: require('../../../assets/images/amenities/zantor/qz_icon_hallenbad_haus.webp'),
    haustiere_erlaubt: require('../../../assets/images/amenities/zantor/qz_icon_haustiere_erlaubt.webp'),
    'kinder-club': require('../../../assets/images/amenities/zantor/qz_icon_kinder-club.webp'),
    'kinder-pool': require('../../../assets/images/amenities/zantor/qz_icon_kinder-pool.webp'),
    klimaanlage: require('../../../assets/images/amenities/zantor/qz_icon_klimaanlage.webp'),
    parkdeck: require('../../../assets/images/amenities/zantor/qz_icon_parken.webp'),
    parken: require('../../../assets/images/amenities/zantor/qz_icon_parken.webp'),
    restaurant: require('../../../assets/images/amenities/zantor/qz_icon_restaurant.webp'),
    skifahren: require('../../../assets/images/amenities/zantor/qz_icon_skifahren.webp'),
    spa___wellnessbereich: require('../../../assets/images/amenities/zantor/qz_icon_spa___wellnessbereich.webp'),
    strandzugang: require('../../../assets/images/amenities/zantor/qz_icon_strandzugang.webp'),
    transfer_flughafen: require('../../../assets/images/amenities/zantor/qz_icon_transfer_flughafen.webp'),
    wireless_internet: require('../../../assets/images/amenities/zantor/qz_icon_wireless_internet.webp'),
  }),
)
