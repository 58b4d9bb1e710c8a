/** What a hotel gives on top, ready to be shown. */
export interface Bonus {
  id: number
  /** As the server writes it; `amenitiesIconDecoder` makes the key of an icon of it. */
  iconName: string
  title: string
  teaserDescription: string
  description: string
  photos: string[]
  highValue?: number
  minimumNumberOfNights?: number
}

type ServerBonus = Pick<Bonus, 'id'> & {
  [Key in Exclude<keyof Bonus, 'id' | 'photos'>]?: Bonus[Key] | null
} & { photos: { items: readonly ({ url?: string | null } | null)[] } }

export function mapBonuses(bonuses?: readonly (ServerBonus | null)[] | null): Bonus[] {
  return (bonuses ?? [])
    .filter((bonus) => bonus !== null)
    .map((bonus) => ({
      id: bonus.id,
      iconName: bonus.iconName ?? '',
      title: bonus.title ?? '',
      teaserDescription: bonus.teaserDescription ?? '',
      description: bonus.description ?? '',
      photos: bonus.photos.items.filter((photo) => photo !== null).map(({ url }) => url ?? ''),
      highValue: bonus.highValue ?? undefined,
      minimumNumberOfNights: bonus.minimumNumberOfNights ?? undefined,
    }))
}
