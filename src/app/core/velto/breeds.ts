import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { toList } from '@core/data/json';
import { Id } from '@core/data/records';

export interface Pet {
  id_pet: Id;
  name: string;
  id_breed: Id;
  /** The other breed of a cross; empty, null or 0 where there is none */
  id_breed_sub?: Id | null;
}

export interface Breed {
  id_breed: Id;
  name_breed_en?: string | null;
  name_breed_fr?: string | null;
  name_alt_breed_en?: string | null;
  name_alt_breed_fr?: string | null;
}

export type Species = 'dog' | 'cat';

const firstCat = 1011;

/** The breed's number tells. */
export function speciesOf({ id_breed }: Pick<Pet, 'id_breed'>): Species {
  return Number(id_breed) < firstCat ? 'dog' : 'cat';
}

/** A breed's name, and in parentheses another one that it goes by. Only where English counts are its names read. */
export function breedName(breed: Breed, isEnglish: boolean): string {
  const read = (english?: string | null, french?: string | null) => (isEnglish && english) || french || '';
  const name = read(breed.name_breed_en, breed.name_breed_fr);
  const other = read(breed.name_alt_breed_en, breed.name_alt_breed_fr);
  return other ? `${name} (${other})` : name;
}

@Injectable({ providedIn: 'root' })
export class Breeds {
  private readonly services = inject(ApiService);

  async getBreeds(species: Species): Promise<Breed[]> {
    const answer = await this.services.get<{ items?: Breed[] } | null>('get_post_velto', {
      type: 'get-breed',
      species,
    });
    return toList(answer?.items);
  }
}
